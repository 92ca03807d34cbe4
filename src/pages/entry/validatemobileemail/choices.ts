/**
 * Turns known numbers or addresses into choices that carry the real value for the server beside a
 * masked one for the screen. choicesOf picks the mask by type and keeps the order of the records.
 */
export interface Choice {
  readonly type: 'mobile' | 'email';
  readonly fromresult: 'Old' | 'New';
  readonly actualdata: string;
  readonly displaydata: string;
}

/** The numbers or addresses on record, masked; after the addresses the one being registered. */
export function choicesOf(
  type: Choice['type'],
  known: readonly string[],
  newEmail: string,
): readonly Choice[] {
  const mask = type === 'mobile' ? hideMobile : hideEmail;
  const choice = (fromresult: Choice['fromresult']) => (actualdata: string) => ({
    type,
    fromresult,
    actualdata,
    displaydata: mask(actualdata),
  });
  const old = known.map(choice('Old'));
  return type === 'mobile' ? old : [...old, choice('New')(newEmail)];
}

/** "9812345678" as "98******78". */
const hideMobile = (number: string): string => `${number.slice(0, 2)}******${number.slice(8, 10)}`;

/** "reader@example.com" as "rea***@example.com". */
function hideEmail(email: string): string {
  const at = email.indexOf('@');
  return email.slice(0, 3) + '*'.repeat(Math.max(0, at - 3)) + email.slice(Math.max(3, at));
}

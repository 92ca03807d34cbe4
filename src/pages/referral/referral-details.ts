/*
 * Reads a referred person from the server's answer and turns the record into label and value rows.
 * The two step flags have three states, true, false and undefined, and `detailsOf` branches on
 * them from registration to payment to expiry.
 */
import { asFlag, asText, recordOf, type Read, type Reading } from '../../providers/reading';
import type { Detail } from '../../ui/details-table';

/** Any value but true and false leaves open how far a person came. */
const asStep: Read<boolean | undefined> = (sent) =>
  ['true', 'false'].includes(asText(sent)) ? asFlag(sent) : undefined;

export const referralRecord = recordOf({
  id: asText,
  fname: asText,
  lname: asText,
  email: asText,
  mobile: asText,
  payment_status: asStep,
  registration_status: asStep,
  sub_status: asText,
  dateOfReferral: asText,
  dateOfRgistration: asText,
  end_dateOfReferral: asText,
  end_dateOfRgistration: asText,
});
export type ReferralRecord = Reading<typeof referralRecord>;

/** What a list tells of a person; how far the person came decides which dates count. */
export function detailsOf(row: ReferralRecord): readonly Detail[] {
  const person: readonly Detail[] = [
    ['Full Name', `${row.fname} ${row.lname}`],
    ['Email', row.email],
    ['Mobile', row.mobile],
  ];
  // The comparison with false is deliberate: an undefined step must not pass for "Not Registered".
  if (row.registration_status === false) {
    return [
      ...person,
      ['Date of Referral', row.dateOfReferral],
      [row.payment_status ? 'Date of Expiry' : 'End Date of Referral', row.end_dateOfReferral],
      ['Status', 'Not Registered'],
    ];
  }
  // What is left here is undefined, so the person is listed without dates or status.
  if (!row.registration_status) return person;
  const registered: readonly Detail[] = [
    ...person,
    ['Date of Registeration', row.dateOfRgistration],
  ];
  // An undefined payment status takes this branch along with false.
  if (!row.payment_status) {
    return [
      ...registered,
      ['End Date of Registeration', row.end_dateOfRgistration],
      ['Status', 'Registered But Payment not done'],
    ];
  }
  const subscriber: Detail = ['Status', 'Customer is Subscriber Now'];
  // An expired subscriber gets two status rows, "Customer is Subscriber Now" and then "expire".
  return row.sub_status === 'expire'
    ? [...registered, subscriber, ['Status', row.sub_status]]
    : [...registered, subscriber];
}

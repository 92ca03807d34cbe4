import type { Detail } from '../../ui/details-table';

export interface ReferralRecord {
  readonly id: string | number;
  readonly fname: string;
  readonly lname: string;
  readonly email: string;
  readonly mobile: string;
  readonly payment_status: boolean;
  readonly registration_status: boolean;
  readonly sub_status: string;
  readonly dateOfReferral: string;
  readonly dateOfRgistration: string;
  readonly end_dateOfReferral: string;
  readonly end_dateOfRgistration: string;
}

/** What a list tells of a person; how far the person came decides which dates count. */
export function detailsOf(row: ReferralRecord): readonly Detail[] {
  const person: readonly Detail[] = [
    ['Full Name', `${row.fname} ${row.lname}`],
    ['Email', row.email],
    ['Mobile', row.mobile],
  ];
  if (row.registration_status === false) {
    return [
      ...person,
      ['Date of Referral', row.dateOfReferral],
      [row.payment_status ? 'Date of Expiry' : 'End Date of Referral', row.end_dateOfReferral],
      ['Status', 'Not Registered'],
    ];
  }
  if (row.registration_status !== true) return person;
  const registered: readonly Detail[] = [
    ...person,
    ['Date of Registeration', row.dateOfRgistration],
  ];
  if (!row.payment_status) {
    return [
      ...registered,
      ['End Date of Registeration', row.end_dateOfRgistration],
      ['Status', 'Registered But Payment not done'],
    ];
  }
  const subscriber: Detail = ['Status', 'Customer is Subscriber Now'];
  return row.sub_status === 'expire'
    ? [...registered, subscriber, ['Status', row.sub_status]]
    : [...registered, subscriber];
}

import type { Account } from '../accounts';
import { refused } from '../http';
import { perAccount } from '../per-account';
import { openBankField, sealBankField } from '../sealed-text';

interface BankDetails {
  readonly ifsc: string;
  readonly account: string;
  readonly pan: string;
  /** Empty when the account has given none. */
  readonly aadhaar: string;
}

const forms: Readonly<Record<keyof BankDetails, RegExp>> = {
  ifsc: /^[A-Z]{4}0[A-Z0-9]{6}$/,
  account: /^\d{9,18}$/,
  pan: /^[A-Z]{5}\d{4}[A-Z]$/,
  aadhaar: /^(\d{12})?$/,
};

const kept = perAccount(({ email }): { details?: BankDetails } =>
  email === 'reader@example.com'
    ? {
        details: {
          ifsc: 'TAVR0000421',
          account: '004200171985',
          pan: 'AVKPV4021K',
          aadhaar: '',
        },
      }
    : {},
);

export function bankDetails(account: Account) {
  const { details } = kept(account);
  if (!details) return { err_code: 'SUCCESS', aStatus: 0 };
  return {
    err_code: 'SUCCESS',
    aStatus: 1,
    ifsc_code: sealBankField(details.ifsc),
    account_number: sealBankField(details.account),
    pan_number: sealBankField(details.pan),
    adhar_number: sealBankField(details.aadhaar),
  };
}

export function addBankDetails(account: Account, form: URLSearchParams) {
  const bank = kept(account);
  if (bank.details) return { err_code: 'error_exist' };
  bank.details = read(form, { account: 'account', aadhaar: 'adhar', pan: 'pan' });
  return { err_code: bank.details ? 'success' : refused };
}

export function changeBankDetails(account: Account, form: URLSearchParams) {
  const names = { account: 'account_number', aadhaar: 'adhar_number', pan: 'pan_number' };
  const details = read(form, names);
  const bank = kept(account);
  if (!bank.details || !details) return { err_code: 'ERR_UPDATE' };
  bank.details = details;
  return { err_code: 'SUCCESS' };
}

/** All four or nothing: half a change would send money astray. */
function read(
  form: URLSearchParams,
  names: Readonly<Record<'account' | 'aadhaar' | 'pan', string>>,
): BankDetails | undefined {
  const open = (name: string) => openBankField(form.get(name) ?? '') ?? 'unreadable';
  const details: BankDetails = {
    ifsc: open('ifsc_code'),
    account: open(names.account),
    pan: open(names.pan),
    aadhaar: open(names.aadhaar),
  };
  const fields = Object.keys(forms) as (keyof BankDetails)[];
  return fields.every((field) => forms[field].test(details[field])) ? details : undefined;
}

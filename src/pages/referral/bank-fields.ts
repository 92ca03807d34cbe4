import { Validators } from '@angular/forms';
import { required } from '../../providers/validators';

/** The fields of a bank account, whose holder also has a PAN and may have an Aadhaar number. */
export const bankFields = {
  ifsc: {
    label: 'IFSC Code',
    capitals: 'characters',
    rules: [required, Validators.pattern('^[A-Z]{4}0[A-Z0-9]{6}$')],
    messages: { required: 'IFSC code is required', pattern: 'Invalid IFSC Code Format' },
  },
  accno: {
    label: 'Account No',
    inputmode: 'numeric',
    rules: [required, Validators.pattern('[0-9]{9,18}')],
    messages: {
      required: 'Account no is required',
      pattern: 'Invalid Account no should be inbetween 9 to 18 letters',
    },
  },
  pan: {
    label: 'PAN No',
    capitals: 'characters',
    rules: [required, Validators.pattern('^[A-Z]{5}[0-9]{4}[A-Z]$')],
    messages: { required: 'PAN number is required', pattern: 'Invalid PAN Number Format' },
  },
  aadhar: { label: 'Aadhar No', inputmode: 'numeric' },
} as const;

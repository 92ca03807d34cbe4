import { exactly, required } from '../providers/validators';
import type { Field } from './field-form';

/** The PIN code of an address; each form has its own label for it. */
export const pinCode = {
  type: 'tel',
  inputmode: 'numeric',
  autocomplete: 'postal-code',
  rules: [required, ...exactly(6)],
  messages: {
    minlength: 'Minimum 6 digits',
    maxlength: 'Maximum 6 digits',
    required: 'Pincode required',
  },
} as const satisfies Omit<Field, 'label'>;

/*
 * Holds the form fields and refusal messages used where a referred person is entered or corrected.
 * The fields pair validation rules with messages keyed by the rule that failed; the refusals are
 * keyed by the failure code of the server.
 */
import { Validators } from '@angular/forms';
import { CONNECTION_AT_FOOT, long } from '../../providers/notices';
import { digits, email, exactly, letters, required } from '../../providers/validators';
import type { Field } from '../../ui/field-form';

/**
 * Builds both name fields, which differ in their label and in the message for an empty entry.
 */
const name = (label: string, missing: string): Field => ({
  label,
  capitals: 'words',
  rules: [required, Validators.minLength(3), letters],
  messages: {
    required: missing,
    minlength: 'Minimum of 3 characters',
    pattern: 'Just use alphabet character',
  },
});

/** The fields that name a person who is referred. */
export const personFields = {
  name: name('First name:', 'First Name is required'),
  lname: name('Last name:', 'Last Name is required'),
  email: {
    label: 'Email id:',
    type: 'email',
    inputmode: 'email',
    rules: [required, email],
    messages: {
      required: 'Email is required',
      pattern: 'Invalid email address, eamil cannot contain whitespace.',
    },
  },
  mobile: {
    label: 'Mobile  no:',
    type: 'tel',
    inputmode: 'numeric',
    rules: [required, digits, ...exactly(10)],
    messages: { pattern: 'Just use digits' },
  },
} as const;

/**
 * Three codes share this notice, whether the email, the mobile number or neither is named.
 */
const ALREADY_REFERRED = long('Subscriber has been already referred.');

export const refusals = {
  EMAIL_EXIST: long('Subscriber email  already exists.'),
  MOBILE_EXIST: long('Subscriber mobile number already exists.'),
  ALLREADY_REFERRED_EMAIL: ALREADY_REFERRED,
  ALLREADY_REFERRED_MOBILE: ALREADY_REFERRED,
  ALLREADY_REFERRED: ALREADY_REFERRED,
};

/**
 * The later entry wins where keys coincide, so `ERR_UPDATE` here overrides one from the spreads.
 */
export const updateRefusals = {
  ...refusals,
  ...CONNECTION_AT_FOOT,
  ERR_UPDATE: long('Error while updatating details'),
};

import { environment } from '../../environments/environment';

const UNKNOWN_ANSWER = 'Something went wrong please retry again.';

/** A code is judged by its own server, so one that is down is told like any other refusal. */
export const codeRefusals = {
  '*': UNKNOWN_ANSWER,
  [environment.solr_code]: UNKNOWN_ANSWER,
};

export const VERIFYING = { content: 'Verifying OTP Please wait..' };

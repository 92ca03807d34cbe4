import type { JournalChoice } from './journal-choice';
import type { Option, PickForm } from './pick-form';

/** What the result lists of both search forms are opened with. */
export function searchParams(
  searchtext: string,
  journals: JournalChoice,
  form: PickForm,
  act?: Option,
) {
  return {
    searchtext,
    radiovalue: 'all',
    num: '5',
    journalschecked: journals.codes().join('&journal='),
    package: '',
    act: act?.name ?? '',
    jour: journals.lookUpCodes().join('&journal='),
    ...form.handedOn(),
  };
}

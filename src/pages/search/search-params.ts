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
    serachvaluess: '&q=',
    searchtype: '&searchtype=',
    radiovalue: 'all',
    num: '5',
    journaltype: '&journal=',
    journalschecked: journals.codes().join('&journal='),
    packagetype: '',
    package: '',
    acttype: act ? '&actName=' : '',
    act: act?.name ?? '',
    jour: journals.lookUpCodes().join('&journal='),
    ...form.handedOn(),
  };
}

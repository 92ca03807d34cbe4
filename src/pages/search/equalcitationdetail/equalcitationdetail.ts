/*
 * Loads the reports at the place given by the inputs and shows them in a `found-list`. The look-up
 * turns each report into a row whose tap opens the view of its equivalents, handing on its
 * citation and type.
 */
import { Component, input, type OnInit } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { ownStack } from '../../../providers/navigation';
import { equivalentsLookUp } from '../equivalents';
import { FoundList } from '../found-list';

/** The reports at one place of a journal, each with its equivalents. */
@Component({
  selector: 'page-equalcitationdetail',
  imports: [FoundList],
  template: `<found-list
    home
    form="EqualCitation"
    title="View Equivalent Citation"
    [answer]="answer"
  />`,
})
export class EqualcitationdetailPage implements OnInit {
  readonly param1 = input('');
  readonly param2 = input('');
  readonly param3 = input('');
  readonly param4 = input('');
  readonly param5 = input('');

  private readonly stack = ownStack();
  private readonly lookUp = equivalentsLookUp(
    'journalEquallist',
    ({ citation_orig, citation_type }) =>
      void this.stack.push('EqualcitationdetailPageView', {
        param2: citation_orig,
        param3: citation_type,
      }),
  );
  /**
   * The page goes out as both `q` and `page`, the journal as both `journal` and `journals`. An
   * empty volume is left out, while an empty court or year is still sent.
   */
  protected readonly answer = new Answer(() =>
    this.lookUp([
      ['court', this.param2()],
      ['journal', this.param4()],
      ['journals', this.param4()],
      ['limit', 100],
      ['proximity', 15],
      ['q', this.param1()],
      ['page', this.param1()],
      ['searchfield', 'headnote'],
      ['searchin', 'citation'],
      ['searchtype', 'phrase'],
      ['withfield', 'both'],
      ['year', this.param3()],
      ...(this.param5() ? [['volume', this.param5()] as const] : []),
    ]),
  );

  /**
   * Without a journal nothing is loaded.
   */
  ngOnInit(): void {
    if (this.param4()) void this.answer.load();
  }
}

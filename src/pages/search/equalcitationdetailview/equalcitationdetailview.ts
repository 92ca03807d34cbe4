/*
 * Loads the equivalents of the report named by the inputs and shows them in a `found-list`. A tap
 * passes the row's citation on to the judgement's page.
 */
import { Component, input, type OnInit } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { ownStack } from '../../../providers/navigation';
import { equivalentsLookUp } from '../equivalents';
import { FoundList } from '../found-list';

/** The equivalents of one report; a tap opens the judgement. */
@Component({
  selector: 'page-equalcitationdetail',
  imports: [FoundList],
  template: `<found-list
    home
    form="EqualCitation"
    title="Equivalent Citation"
    [answer]="answer"
  />`,
})
export class EqualcitationdetailPageView implements OnInit {
  readonly param2 = input('');
  readonly param3 = input('');

  private readonly stack = ownStack();
  private readonly lookUp = equivalentsLookUp(
    'journalEqualListDetail',
    ({ citation_orig }) =>
      void this.stack.push('RemarkCitationDetails', {
        param2: citation_orig,
      }),
  );
  protected readonly answer = new Answer(() =>
    this.lookUp([
      ['citation_type', this.param3()],
      ['q', this.param2()],
    ]),
  );

  /**
   * The citation is what is searched for, so nothing is loaded without it; the type may be empty.
   */
  ngOnInit(): void {
    if (this.param2()) void this.answer.load();
  }
}

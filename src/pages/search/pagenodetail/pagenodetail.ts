/*
 * Looks up the reports on one page and turns them into rows for FoundList. The inputs are what
 * PageSearch hands over when it opens this page; ngOnInit starts the look-up, ask sends it and
 * shapes the reply, and the template shows the answer.
 */
import { Component, inject, input, type OnInit } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { each, MainServer, mapped, type Outcome } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { blockOf, type Block } from '../../../providers/paged-list';
import { asText, recordOf } from '../../../providers/reading';
import { FoundList, nothingFor, type Found } from '../found-list';

const reported = recordOf({ id: asText, citation: asText });

/** The reports on one page of the ticked journals. */
@Component({
  selector: 'page-pagenodetail',
  imports: [FoundList],
  template: `<found-list form="PageSearch" title="Citation" [answer]="answer" />`,
})
export class PagenodetailPage implements OnInit {
  /**
   * In order: page number, court, year, journals and volume. The names say nothing, so this order
   * must match the one in PageSearch.
   */
  readonly param1 = input('');
  readonly param2 = input('');
  readonly param3 = input('');
  readonly param4 = input('');
  readonly param5 = input('');

  private readonly server = inject(MainServer);
  private readonly stack = ownStack();
  protected readonly answer = new Answer(() => this.ask());

  /**
   * Inputs have no values yet in the constructor, so loading waits until here. Without journals
   * nothing is asked, and the list can offer the search form instead.
   */
  ngOnInit(): void {
    if (this.param4()) void this.answer.load();
  }

  /**
   * The journals arrive as one text: 'a&journal=b' is split into a and b, and each goes out as a
   * pair of its own. An empty volume is sent as '*'. A failure with 500 becomes an empty block
   * with total 0, which the list shows as "Nothing found."; other failures stay failures.
   */
  private async ask(): Promise<Outcome<Block<Found>>> {
    const outcome = await this.server.get('api/citation/page', {
      query: [
        ['court', this.param2()],
        ...each('journal', this.param4().split('&journal=')),
        ['page', this.param1()],
        ['proximity', 15],
        ['searchfield', 'headnote'],
        ['searchtype', 'phrase'],
        ['volume', this.param5() || '*'],
        ['withfield', 'both'],
        ['year', this.param3()],
      ],
      // Whatever the result code, an answer without cases has found nothing.
      success: null,
      read: blockOf('cases', reported),
    });
    // To a page that no journal has, the server may also answer with a failure of its own.
    return mapped(nothingFor(outcome, 500), ({ rows, total }) => ({
      total,
      rows: rows.map(({ id, citation }, index) => ({
        citation,
        // The index is the row's place in this reply, counted from 0.
        open: () =>
          void this.stack.push('ExploreDetails', {
            param1: id,
            param2: citation,
            param3: '',
            param4: index,
          }),
      })),
    }));
  }
}

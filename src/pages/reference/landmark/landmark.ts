/*
 * Shows a list of judgements that arrives from the server ten at a time. The list asks for each
 * block by its offset, and the reader built from the record turns the reply into typed rows.
 * ListPage restarts the list it is given as it opens, so nothing here starts the loading.
 */
import { Component, inject } from '@angular/core';
import { environment } from '../../../environments/environment';
import { MainServer } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { blockOf, PagedList } from '../../../providers/paged-list';
import { Settlement } from '../../../providers/purchase/settlement';
import { asText, recordOf, type Reading } from '../../../providers/reading';
import { ListPage } from '../list-page';

const landmark = recordOf({
  /** Relative to the server's address. */
  imagesPath: asText,
  citation: asText,
  famousName: asText,
  Nominal: asText,
  snote: asText,
});

/** The judgements that every lawyer knows by name. */
@Component({
  selector: 'page-landmark',
  imports: [ListPage],
  templateUrl: './landmark.html',
  styleUrl: './landmark.css',
})
export class LandmarkPage {
  private readonly server = inject(MainServer);
  private readonly settlement = inject(Settlement);
  private readonly stack = ownStack();

  protected readonly origin = environment.origin;
  /**
   * The `limit` sent to the server and the `size` given to the list are the same number, so change
   * them together.
   */
  protected readonly list = new PagedList<Reading<typeof landmark>>(
    (offset) =>
      this.server.get('api/landmark/getLandmarkJudgment', {
        query: [
          ['limit', 10],
          ['offset', offset],
        ],
        success: 'SUCCESS',
        read: blockOf('LandmarkJudgment', landmark),
      }),
    {
      size: 10,
      // Only a failure with this code goes to the settlement; success and other failures pass
      // through without action here.
      settled: (outcome) => {
        if (!outcome.ok && outcome.failure.code === 'err_sub_100')
          void this.settlement.handleSubscriptionsExpired();
      },
    },
  );

  protected remarkdetail(citation: string): void {
    void this.stack.push('RemarkCitationDetails', { param2: citation });
  }
}

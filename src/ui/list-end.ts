import { Component, input } from '@angular/core';
import type { PagedList } from '../providers/paged-list';
import { ConnectionPane } from './connection-pane';
import { MoreRows } from './more-rows';
import { PictureNote } from './picture-note';
import { UpArrow } from './up-arrow';

/**
 * What follows the rows of every paged list: that nothing was found, that a block failed and can be
 * asked for again, the next block, and the way back to the top.
 */
@Component({
  selector: 'list-end',
  imports: [ConnectionPane, MoreRows, PictureNote, UpArrow],
  template: `
    @let all = list();
    <div role="status">
      @if (all.total() === 0 && !all.loading() && !all.failure()) {
        <picture-note [text]="nothing()" />
      }
    </div>
    <connection-pane [failure]="all.failure()" (again)="all.load()" />
    <more-rows [list]="all" [text]="more()" [narrowedBy]="narrowedBy()" />
    <up-arrow />
  `,
  host: { style: 'display: contents' },
})
export class ListEnd {
  readonly list = input.required<PagedList<unknown>>();
  readonly nothing = input('Nothing found.');
  /** Shown while further rows load. */
  readonly more = input<string>();
  readonly narrowedBy = input('');
}

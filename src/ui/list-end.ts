import { Component, input } from '@angular/core';
import type { PagedList } from '../providers/paged-list';
import { AnimatedLoader } from './animated-loader';
import { ConnectionPane } from './connection-pane';
import { MoreRows } from './more-rows';
import { PictureNote } from './picture-note';
import { UpArrow } from './up-arrow';

/**
 * What follows the rows of every paged list: that the first are on their way, that nothing was found, that a block failed and can be
 * asked for again, the next block, and the way back to the top.
 */
@Component({
  selector: 'list-end',
  imports: [AnimatedLoader, ConnectionPane, MoreRows, PictureNote, UpArrow],
  template: `
    @let all = list();
    @if (all.loading() && !all.rows().length) {
      <animated-loader [src]="animation()" />
    }
    <div role="status">
      @if (all.total() === 0 && !all.loading() && !all.failure()) {
        <picture-note [text]="nothing()" />
      }
    </div>
    <connection-pane [failure]="all.loading() ? undefined : all.failure()" (again)="all.load()" />
    <more-rows [list]="all" [text]="more()" [narrowedBy]="narrowedBy()" />
    <up-arrow />
  `,
  host: { style: 'display: contents' },
})
export class ListEnd {
  readonly list = input.required<PagedList<unknown>>();
  /** Shown while the first rows load. */
  readonly animation = input('assets/loaddata.json');
  readonly nothing = input('Nothing found.');
  /** Shown while further rows load. */
  readonly more = input<string>();
  readonly narrowedBy = input('');
}

import { Component, input, signal } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import type { PagedList } from '../providers/paged-list';
import { AnimatedLoader } from './animated-loader';
import { ConnectionPane } from './connection-pane';
import { MoreRows } from './more-rows';
import { PictureNote } from './picture-note';
import { UpArrow } from './up-arrow';

/**
 * What follows the rows of every paged list: that they are on their way, that nothing was found, that
 * a block failed and can be asked for again, the next block, and the way back to the top.
 */
@Component({
  selector: 'list-end',
  imports: [AnimatedLoader, ConnectionPane, IonSpinner, MoreRows, PictureNote, UpArrow],
  template: `
    @let all = list();
    @if (all.loading() && !all.rows().length) {
      <animated-loader [src]="animation()" />
    } @else if (isRetrying()) {
      <ion-spinner name="bubbles" aria-label="Loading" />
    }
    <div role="status">
      @if (all.total() === 0 && !all.loading() && !all.failure()) {
        <picture-note [text]="nothing()" />
      }
    </div>
    <connection-pane
      [failure]="isRetrying() || all.loading() ? undefined : all.failure()"
      (again)="retry()"
    />
    <more-rows
      [style.display]="isRetrying() ? 'none' : null"
      [list]="all"
      [text]="more()"
      [narrowedBy]="narrowedBy()"
    />
    <up-arrow [vibrate]="vibrate()" />
  `,
  styles: `
    ion-spinner {
      display: block;
      margin: 48px auto;
    }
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
  /** Whether the way back to the top is felt. */
  readonly vibrate = input(false);

  protected readonly isRetrying = signal(false);

  protected retry(): void {
    this.isRetrying.set(true);
    void this.list().load(() => this.isRetrying.set(false));
  }
}

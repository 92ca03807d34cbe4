import { afterRenderEffect, Component, ElementRef, inject, input } from '@angular/core';
import { IonInfiniteScroll } from '@ionic/angular/ion-infinite-scroll';
import { IonInfiniteScrollContent } from '@ionic/angular/ion-infinite-scroll-content';
import { painted } from '../device/painted';
import type { PagedList } from '../providers/paged-list';

/** Asks for a list's next block when the user nears the end of its rows. */
@Component({
  selector: 'more-rows',
  imports: [IonInfiniteScroll, IonInfiniteScrollContent],
  template: `
    <ion-infinite-scroll [disabled]="!list().canScroll()" (ionInfinite)="load($event.target)">
      <ion-infinite-scroll-content loadingSpinner="bubbles" [loadingText]="text()" />
    </ion-infinite-scroll>
  `,
})
export class MoreRows {
  readonly list = input.required<PagedList<unknown>>();
  readonly text = input<string>();
  /** The text by which a page narrows the rows already loaded; it may leave room for more. */
  readonly narrowedBy = input('');

  constructor() {
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    // Short rows on a tall screen leave nothing to scroll, so the next block is asked for at once.
    afterRenderEffect(() => {
      const list = this.list();
      this.narrowedBy();
      if (!list.rows().length || list.failure() || !list.canScroll()) return;
      void this.fill(list, host.closest('ion-content'));
    });
  }

  private async fill(
    list: PagedList<unknown>,
    content: HTMLIonContentElement | null,
  ): Promise<void> {
    // Heights read any sooner would be worked out before the rows are drawn, and once more for that.
    await painted();
    const scroll = await content?.getScrollElement();
    if (scroll?.clientHeight && scroll.scrollHeight <= scroll.clientHeight) void list.load();
  }

  protected load(control: HTMLIonInfiniteScrollElement): void {
    void this.list().load(() => void control.complete());
  }
}

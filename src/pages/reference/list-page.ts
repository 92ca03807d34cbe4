import { Component, computed, input, model, type OnInit } from '@angular/core';
import type { PagedList } from '../../providers/paged-list';
import { HideFabDirective } from '../../ui/hide-fab';
import { ListEnd } from '../../ui/list-end';
import { PageHeader } from '../../ui/page-header';
import { SearchBox } from '../../ui/search-box';
import { IonContent, IonToolbar } from '../../ui/toolkit';

/**
 * The whole screen of a list that is not searched on the server. Its content are the rows. A page
 * that binds `narrow` gets a box, and shows only the rows that hold what is typed there.
 */
@Component({
  selector: 'list-page',
  imports: [HideFabDirective, IonContent, IonToolbar, ListEnd, PageHeader, SearchBox],
  template: `
    @let all = list();
    <page-header home [title]="heading()">
      @if (narrow() !== undefined) {
        <ion-toolbar>
          <search-box (settled)="narrow.set($event); content.scrollToTop()" />
        </ion-toolbar>
      }
    </page-header>
    <ion-content #content hide-fab>
      <ng-content />
      <list-end [list]="all" [more]="more()" [narrowedBy]="narrow() ?? ''" />
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }
  `,
})
export class ListPage implements OnInit {
  readonly title = input.required<string>();
  readonly list = input.required<PagedList<unknown>>();
  readonly narrow = model<string>();
  readonly more = input<string>();

  /** How far a list has come that arrives in blocks, unless the rows shown are fewer. */
  protected readonly heading = computed(() => {
    const { isWhole, rows, total } = this.list();
    return isWhole || !total() || this.narrow()
      ? this.title()
      : `Displaying ${rows().length} of ${total()}`;
  });

  ngOnInit(): void {
    this.list().restart();
  }
}

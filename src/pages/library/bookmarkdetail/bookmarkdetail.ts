/*
 * Lists bookmarked cases block by block and lets the reader open one or take it out of its folder.
 * Whether param1 is set decides the title, the address asked and whether rows can be deleted. The
 * paged list calls ask for each block; entering the page and a deletion both restart it, so the
 * rows and the total come from the server again and are not patched by hand.
 */
import { Component, inject, input } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { MainServer, type Outcome } from '../../../providers/main-server';
import { ownStack } from '../../../providers/navigation';
import { Notices } from '../../../providers/notices';
import { blockOf, PagedList, type Block } from '../../../providers/paged-list';
import { asText, recordOf, type Reading } from '../../../providers/reading';
import { HideFabDirective } from '../../../ui/hide-fab';
import { ListEnd } from '../../../ui/list-end';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { BOOKMARKS, mayBeDone } from '../cabinet';
import { SwipeRow } from '../swipe-row';

/**
 * The list and the limit in the query share this number, so both count in the same blocks.
 */
const SIZE = 100;

const bookmarkedCase = recordOf({ id: asText, citation: asText });
type BookmarkedCase = Reading<typeof bookmarkedCase>;

const read = blockOf('cases', bookmarkedCase);

/** The cases of one bookmark folder; without a folder those of all. */
@Component({
  selector: 'page-bookmarkdetail',
  imports: [HideFabDirective, IonContent, IonList, ListEnd, PageHeader, SwipeRow],
  template: `
    <page-header home [title]="param1() ? cate() || '(no title)' : 'All Bookmarks'" />
    <ion-content hide-fab>
      <p class="quiet">
        Total Bookmarks: {{ cases.total() }}
        @if (param1()) {
          <br />Note: Slide right to left to delete CITATIONS
        }
      </p>
      <ion-list>
        @for (found of cases.rows(); track found.id) {
          <swipe-row
            [deletable]="!!param1()"
            (opened)="detailcitation(found)"
            (deleted)="deleteplr(found)"
            >{{ found.citation }}</swipe-row
          >
        }
      </ion-list>
      <list-end nothing="No Bookmarks Yet" [list]="cases" />
    </ion-content>
  `,
  styles: `
    p {
      margin: var(--gap-small) var(--gap);
      font-size: 0.875rem;
    }
    ion-list {
      padding: 0;
    }
  `,
})
export class BookmarkDetail {
  /**
   * The folder's id. It is tested for truth, so an empty string and an undefined value passed by
   * the caller both mean all folders.
   */
  readonly param1 = input('');
  readonly cate = input('');

  /**
   * The arrow function puts off reading the server field, which is initialized further down, until
   * a block is asked for.
   */
  protected readonly cases = new PagedList<BookmarkedCase>((offset) => this.ask(offset), {
    size: SIZE,
    keepsRows: true,
  });

  private readonly stack = ownStack();
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  protected ionViewWillEnter(): void {
    this.cases.restart();
  }

  protected detailcitation({ id, citation }: BookmarkedCase): void {
    void this.stack.push('ExploreDetails', { param1: id, param2: citation });
  }

  /**
   * Offered when a folder is given, since the request needs both ids: caseid names the case, id
   * the folder it leaves. The case may still be filed in other folders.
   */
  protected async deleteplr({ id, citation }: BookmarkedCase): Promise<void> {
    const question = `Are you sure,you want to delete case ${citation} from the category ${this.cate()}`;
    if (!(await this.notices.confirm('', question))) return;
    const outcome = await this.server.delete(BOOKMARKS.cases, {
      success: 'SUCCESS',
      query: [
        ['caseid', id],
        ['id', this.param1()],
      ],
      wait: true,
      notices: {},
    });
    // A lost answer, such as a timeout, leaves open whether the case is gone, so the list is
    // fetched again then too. After other failures the rows stay as they are.
    if (outcome.ok || mayBeDone(outcome.failure)) this.cases.restart();
  }

  private ask(offset: number): Promise<Outcome<Block<BookmarkedCase>>> {
    const id = this.param1();
    const path = id ? BOOKMARKS.cases : `${BOOKMARKS.cases}/category`;
    // For folder 7 the first block asks api/bookmark/cases with id=7, limit=100 and offset=0.
    // Without a folder the id pair is left out and the path ends in /category.
    return this.server.get(path, {
      query: [...(id ? [['id', id] as const] : []), ['limit', SIZE], ['offset', offset]],
      read,
    });
  }
}

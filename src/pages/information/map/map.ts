/*
 * Shows the cases of a fixed search in blocks, as a trial of endless scrolling. The paged list
 * asks loadUsers for the block at an offset, the server call fetches and reads it, and the
 * template draws the rows that the list holds. The same list is handed to the element at the end
 * of the page.
 */
import { Component, inject } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonCardContent } from '@ionic/angular/ion-card-content';
import { MainServer } from '../../../providers/main-server';
import { blockOf, PagedList } from '../../../providers/paged-list';
import { asText, recordOf, type Reading } from '../../../providers/reading';
import { HideFabDirective } from '../../../ui/hide-fab';
import { ListEnd } from '../../../ui/list-end';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';

/**
 * Used both for the list and for the limit sent to the server, so that the two agree on the length
 * of a block.
 */
const SIZE = 20;

/**
 * Rows carry no id, which is why the template tracks them by index.
 */
const partyCase = recordOf({ citation_orig: asText });

/** Tries the endless list on the cases of one fixed search. */
@Component({
  selector: 'page-map',
  imports: [HideFabDirective, IonCard, IonCardContent, IonContent, ListEnd, PageHeader],
  template: `
    <page-header title="Infinite Scroll" />
    <ion-content hide-fab>
      <!-- Focused, it can be scrolled by keyboard. -->
      <section tabindex="0" aria-label="Cases">
        @for (user of users.rows(); track $index) {
          <ion-card>
            <ion-card-content>{{ user.citation_orig }}</ion-card-content>
          </ion-card>
        }
      </section>
      <list-end more="Loading Users..." [list]="users" />
    </ion-content>
  `,
})
export class MapPage {
  private readonly server = inject(MainServer);
  protected readonly users = new PagedList<Reading<typeof partyCase>>(
    (offset) => this.loadUsers(offset),
    { size: SIZE },
  );

  /**
   * Field initializers run before this body, so the list and the server it asks exist by now. The
   * constructor runs once for a page instance, so coming back to a page kept in the stack does not
   * start the list again.
   */
  constructor() {
    this.users.restart();
  }

  /**
   * The offset is the one part of the query that changes from block to block.
   */
  private loadUsers(offset: number) {
    return this.server.get('api/nominal', {
      query: [
        ['court', ''],
        ['journal', ''],
        ['limit', SIZE],
        ['offset', offset],
        ['q', 's'],
      ],
      success: null,
      read: blockOf('cases', partyCase),
    });
  }
}

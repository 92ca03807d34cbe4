/*
 * Pages through the referred people and displays the part that matches `paid`. Blocks come from
 * the server with both kinds mixed; `shown` filters what has been loaded, so a block of ten may
 * add fewer than ten tables, or none. People who have not registered can be edited in a modal, and
 * a change there starts the list over.
 */
import { Component, computed, inject, input } from '@angular/core';
import { Overlays } from '../../providers/overlays';
import { PagedList } from '../../providers/paged-list';
import { DetailsTable } from '../../ui/details-table';
import { HideFabDirective } from '../../ui/hide-fab';
import { ListEnd } from '../../ui/list-end';
import { PageHeader } from '../../ui/page-header';
import { PictureNote } from '../../ui/picture-note';
import { IonContent } from '../../ui/toolkit';
import { referralBlocks } from './referral-blocks';
import { detailsOf, referralRecord, type ReferralRecord } from './referral-details';

/**
 * Serves both as the limit in the query and as the block size of the list, which have to agree.
 */
const SIZE = 10;

/** The people referred, of whom the page shows those who have paid or those who have not. */
@Component({
  selector: 'referral-list',
  imports: [DetailsTable, HideFabDirective, IonContent, ListEnd, PageHeader, PictureNote],
  template: `
    <page-header home [title]="title()" />
    <ion-content hide-fab class="ion-padding">
      <section tabindex="0" [attr.aria-label]="title()">
        @for (row of shown(); track row.id) {
          <details-table
            [rows]="detailsOf(row)"
            [action]="row.registration_status === false ? 'Edit' : undefined"
            (acted)="edit(row)"
          />
        }
      </section>
      @if (isNoneShown()) {
        <picture-note role="status" [text]="nothing" />
      }
      <list-end [nothing]="nothing" more="Loading more subscribers..." [list]="list" />
    </ion-content>
  `,
  styles: `
    details-table {
      max-width: 560px;
      margin: 0 auto;
    }
  `,
})
export class ReferralList {
  readonly title = input.required<string>();
  readonly paid = input.required<boolean>();

  protected readonly nothing = 'No Refferal yet';
  protected readonly detailsOf = detailsOf;
  private readonly overlays = inject(Overlays);
  /**
   * Made in a field initialiser because `referralBlocks` injects the server.
   */
  private readonly blocks = referralBlocks('api/user/refer/users', SIZE, referralRecord);

  protected readonly list = new PagedList<ReferralRecord>((offset) => this.blocks(offset), {
    size: SIZE,
  });
  /**
   * The comparison is strict, so a person whose payment status is undefined appears under neither
   * value of `paid`.
   */
  protected readonly shown = computed(() =>
    this.list.rows().filter(({ payment_status }) => payment_status === this.paid()),
  );

  /** The server lists both kinds together, and there may be none of this one. */
  protected readonly isNoneShown = computed(
    () => !!this.list.rows().length && !this.shown().length && !this.list.canScroll(),
  );

  constructor() {
    // Asks for the first block; without this call the list would have no start from here.
    this.list.restart();
  }

  protected async edit({ id, fname, lname, email, mobile }: ReferralRecord): Promise<void> {
    // The keys are the input names of the edit modal, which differ from those of the record.
    const isChanged = await this.overlays.modal('Editarefferal', {
      userId: id,
      firstname: fname,
      lastname: lname,
      emailid: email,
      mobileno: mobile,
    });
    // The modal gives true after a stored update. Closing it without one keeps the list as it is.
    if (isChanged) this.list.restart();
  }
}

/*
 * Shows the bonus totals and a paged ledger of bonuses, filtered by category. The totals are
 * loaded once, while the ledger starts over with each choice of category. Tapping an entry fetches
 * its purchase, and `open` maps the entry object to the rows made from it. That map is keyed by
 * object identity, so it is tied to the rows of the current list.
 */
import { Component, inject, signal } from '@angular/core';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { addCircleOutline, informationCircleOutline, removeCircleOutline } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { asDay } from '../../../providers/day';
import { MainServer } from '../../../providers/main-server';
import { Overlays } from '../../../providers/overlays';
import { PagedList } from '../../../providers/paged-list';
import { asFlag, asText, optional, recordOf, type Reading } from '../../../providers/reading';
import { ConnectionPane } from '../../../ui/connection-pane';
import { DetailsTable, type Detail } from '../../../ui/details-table';
import { HideFabDirective } from '../../../ui/hide-fab';
import { ListEnd } from '../../../ui/list-end';
import { PageHeader } from '../../../ui/page-header';
import { IonButton, IonContent, IonIcon } from '../../../ui/toolkit';
import { referralBlocks } from '../referral-blocks';

/**
 * Both the limit sent to the server and the list's own block size.
 */
const SIZE = 20;

/**
 * The names go to the server as the ledger filter and also form the keys of the totals, so a
 * renamed one affects both.
 */
type Category = 'total' | 'paid' | 'pending';

const bonusSummary = recordOf({
  total_bonus_price: asText,
  paid_bonus_price: asText,
  pending_bonus_price: asText,
});

const ledgerEntry = recordOf({
  user_id: asText,
  fname: asText,
  lname: asText,
  bonusAmount: asText,
  bonusPaymentStatus: asFlag,
});
type LedgerEntry = Reading<typeof ledgerEntry>;

/**
 * `bonusPaymentStatus` is optional so that a missing status can be told from an unpaid one.
 */
const ledgerDetail = recordOf({
  journal: asText,
  amount: asText,
  bonusAmount: asText,
  bonusPaymentStatus: optional(asFlag),
  dateOfBonusPayment: asDay('dd-MMM-y'),
  dateOfPayment: asDay('dd-MMM-y'),
});

/** What the programme has earned the user: three totals, and each bonus with its purchase. */
@Component({
  selector: 'page-refferalhistory',
  imports: [
    ConnectionPane,
    DetailsTable,
    HideFabDirective,
    IonButton,
    IonContent,
    IonIcon,
    IonSelect,
    IonSelectOption,
    ListEnd,
    PageHeader,
  ],
  templateUrl: './refferalhistory.html',
  styleUrl: './refferalhistory.css',
})
export class RefferalhistoryPage {
  protected readonly icons = { addCircleOutline, informationCircleOutline, removeCircleOutline };
  protected readonly categories: readonly {
    readonly value: Category;
    readonly label: string;
    readonly meaning?: string;
  }[] = [
    { value: 'total', label: 'Total Bonus' },
    { value: 'paid', label: 'Total Bonus Paid', meaning: 'Money Credited to your account.' },
    {
      value: 'pending',
      label: 'Total Bonus Outstanding',
      meaning: 'Money which will be credited to your account in next billing cycle.',
    },
  ];

  private readonly server = inject(MainServer);
  private readonly overlays = inject(Overlays);
  private readonly blocks = referralBlocks('api/user/refer/ledger', SIZE, ledgerEntry);

  protected readonly totals = new Answer(() =>
    this.server.get('api/user/refer/bonus/amount', { success: 'SUCCESS', read: bonusSummary }),
  );
  protected readonly selectcat = signal<Category>('total');
  /**
   * The loader reads `selectcat` at each request, so further blocks follow the category chosen at
   * that time.
   */
  protected readonly ledger = new PagedList<LedgerEntry>(
    (offset) => this.blocks(offset, ['category', this.selectcat()]),
    {
      size: SIZE,
      // `open` is declared further down, so this callback may run only after the fields are set
      // up. The constructor body, which starts the ledger, comes late enough.
      settled: () => this.open.set(new Map()),
    },
  );
  /** The entries that lie open, each with its purchase; a further block closes them all. */
  protected readonly open = signal<ReadonlyMap<LedgerEntry, readonly Detail[]>>(new Map());

  constructor() {
    void this.totals.load();
    this.ledger.restart();
  }

  protected priceOf(category: Category): string | undefined {
    // The key is put together from the category: `paid` reads `paid_bonus_price`. Before the
    // totals arrive the result is undefined.
    return this.totals.reply()?.[`${category}_bonus_price`];
  }

  protected casefilter(category: Category): void {
    // The category has to be set before the restart, or the first request would still carry the
    // old one.
    this.selectcat.set(category);
    this.ledger.restart();
  }

  protected opentooltip(event: Event, datamsg: string): void {
    // The event goes along with the text, so the popover can be placed by the element that was
    // tapped.
    void this.overlays.popover('PopovertoottipPage', { datamsg }, event);
  }

  /** Either way the purchase is asked for anew; a second tap meanwhile changes nothing. */
  protected async opendropdown(entry: LedgerEntry): Promise<void> {
    // Remembered before the request, so that two taps on a closed entry both mean "open" and the
    // second does not close what the first has opened.
    const wasOpen = this.open().has(entry);
    const outcome = await this.server.get('api/user/refer/ledger/details', {
      success: 'SUCCESS',
      read: ledgerDetail,
      query: [['userId', entry.user_id]],
      wait: true,
      notices: {},
    });
    // A failure leaves the entry as it was, open or closed.
    if (!outcome.ok) return;
    // Copied after the wait, so entries opened in the meantime are kept. It must be a new map,
    // because a signal given the same object does not notify its readers.
    const open = new Map(this.open());
    if (wasOpen) open.delete(entry);
    else open.set(entry, purchaseOf(outcome.reply));
    this.open.set(open);
  }
}

/**
 * Turns a purchase into rows for the details table, joining the rupee sign and the amount with a
 * no-break space so that they stay on one line.
 */
function purchaseOf(detail: Reading<typeof ledgerDetail>): readonly Detail[] {
  const { bonusPaymentStatus: isPaid, dateOfBonusPayment } = detail;
  const purchase: readonly Detail[] = [
    ['Package Name:', detail.journal],
    ['Package Price:', `₹\u00a0${detail.amount}`],
    ['Bonus Amount:', `₹\u00a0${detail.bonusAmount}`],
    ['Package Purchase Date:', detail.dateOfPayment],
  ];
  // With no status known there is no payment row at all. A status of false gives "Payment
  // Pending", and true gives the date.
  if (isPaid === undefined) return purchase;
  return [...purchase, ['Bonus Payment Date:', isPaid ? dateOfBonusPayment : 'Payment Pending']];
}

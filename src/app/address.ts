import { inject, Injectable, signal } from '@angular/core';
import { Navigation } from '../providers/navigation';
import { segmentOf, type PageName } from '../providers/page-names';
import {
  addressOf,
  findAddress,
  PAGE_TABLE,
  type PageRow,
  type Params,
} from '../providers/page-table';
import { BackButton } from './back-button';
import { CHOSEN_IN } from './chosen-in';

/** Marks the app's own entries in the browser's history; that of an address typed there has none. */
const OWN = 'own';

/** Keeps the shown page's part in the address, and opens the page of an address that was typed. */
@Injectable({ providedIn: 'root' })
export class Address {
  /** The name of the page that the user sees. */
  readonly shown = signal<PageName | undefined>(undefined);

  private readonly navigation = inject(Navigation);
  private readonly table = inject(PAGE_TABLE);
  private readonly backButton = inject(BackButton);
  private written?: string;

  /** Follows the stacks from now on; answers the page that the app was opened at. */
  follow(): { row: PageRow; params: Params } | undefined {
    const asked = this.read();
    history.replaceState(OWN, '');
    // The entry beneath is where the browser's Back arrives.
    history.pushState(OWN, '');
    window.addEventListener('popstate', ({ state }) => void this.moved(state));
    document.addEventListener('ionNavDidChange', () => void this.write(), { capture: true });
    return asked;
  }

  private async write(): Promise<void> {
    const top = await (await this.navigation.active()).top();
    if (!top?.row) return;
    this.shown.set(top.row.name);
    // An address typed in the meantime is about to open its page.
    if (this.written !== undefined && this.written !== location.hash) return;
    history.replaceState(OWN, '', `#/${addressOf(top.row, top.params)}`);
    this.written = location.hash;
  }

  private async moved(state: unknown): Promise<void> {
    this.written = undefined;
    if (state === OWN) {
      history.pushState(OWN, '');
      await this.write();
      return this.backButton.press();
    }
    history.replaceState(OWN, '');
    const asked = this.read();
    if (asked) await this.navigation.root.push(asked.row.name, asked.params);
  }

  private read(): { row: PageRow; params: Params } | undefined {
    const asked = findAddress(this.table, location.hash.replace(/^#\/?/, ''));
    const list = asked && CHOSEN_IN[asked.row.name];
    return list ? findAddress(this.table, segmentOf(list)) : asked;
  }
}

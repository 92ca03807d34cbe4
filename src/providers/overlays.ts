import { DestroyRef, inject, Injectable, Injector, runInInjectionContext } from '@angular/core';
import { Navigation } from './navigation';
import type { Overlay } from './overlay';
import { PageFailure } from './page-failure';
import {
  acceptedBy,
  PAGE_TABLE,
  type Page,
  type PageType,
  type Params,
  type ParamsOf,
} from './page-table';
import { isInSight } from './stack';

type Create = (
  controllers: typeof import('./overlay-controllers'),
  content: { component: PageType; componentProps: Params },
) => Promise<HTMLIonModalElement | HTMLIonPopoverElement>;

const PAGES = 'ion-modal, ion-popover';
/** All that covers the page; notices do not. */
export const DIALOGS = `${PAGES}, ion-loading, ion-alert, ion-action-sheet`;

/** Pages that lie over another page, and closing whatever lies on top. */
@Injectable({ providedIn: 'root' })
export class Overlays {
  private readonly injector = inject(Injector);
  private readonly table = inject(PAGE_TABLE);
  private readonly navigation = inject(Navigation);
  private readonly failure = inject(PageFailure);
  private readonly opening = new Set<Page>();

  /** Answers what the page hands back, or nothing when it was closed from outside. */
  async modal<Opened extends Page>(
    page: Opened,
    params?: ParamsOf<Opened>,
    cssClass = 'modal-fullscreen',
  ): Promise<unknown> {
    return this.open(page, params, ({ ModalController }, content) =>
      new ModalController().create({ ...content, cssClass }),
    );
  }

  /** Opens the page beside the control that was tapped. */
  async popover<Opened extends Page>(
    page: Opened,
    params?: ParamsOf<Opened>,
    event?: Event,
  ): Promise<unknown> {
    return this.open(page, params, ({ PopoverController }, content) =>
      new PopoverController().create({ ...content, event, size: 'auto' }),
    );
  }

  /**
   * Closes the modal or popover on top, handing `data` to the screen that opened it. Such a page may
   * also have been opened at its address, on a stack; then it goes back.
   */
  async close(data?: unknown): Promise<void> {
    const overlay = shown(PAGES).at(-1);
    if (overlay) await overlay.dismiss(data);
    else await (await this.navigation.active()).pop();
  }

  /** Closes what the user sees on top, without a value; false when nothing lies over the page. */
  dismissTop(): boolean {
    const payment = document.querySelector<HTMLDialogElement>('dialog[open]');
    if (payment) {
      payment.close();
      return true;
    }
    const dialog = staying(DIALOGS).at(-1);
    // Notices come by themselves, several at a time, and go at once.
    const top = dialog ? [dialog] : staying('ion-toast');
    top.forEach(sendAway);
    return top.length > 0;
  }

  /** Closes everything but what only tells something, also what is only about to show. */
  async dismissAll(): Promise<void> {
    const overlays = document.querySelectorAll<Overlay>(DIALOGS);
    const asking = [...overlays].filter(({ buttons }) => buttons?.length !== 1);
    await Promise.all(asking.map((overlay) => overlay.dismiss()));
  }

  /** A second tap on what opens the page changes nothing until the page shows. */
  private async open(page: Page, params: Params = {}, create: Create): Promise<unknown> {
    if (this.opening.has(page)) return undefined;
    this.opening.add(page);
    const overlay = await this.present(page, params, create).finally(() =>
      this.opening.delete(page),
    );
    return (await overlay?.onDidDismiss())?.data;
  }

  private async present(
    page: Page,
    params: Params,
    create: Create,
  ): Promise<HTMLIonModalElement | HTMLIonPopoverElement | undefined> {
    const beneath = await this.navigation.active();
    const opener = (await beneath.top())?.element;
    try {
      const component = await this.pageType(page);
      if (!component) return undefined;
      const pageName = typeof page === 'string' ? page : undefined;
      const componentProps = acceptedBy(component, { pageName, ...params });
      const controllers = await import('./overlay-controllers');
      // Its code may have come late.
      await beneath.settled();
      if (opener && !isInSight(opener)) return undefined;
      const overlay = await runInInjectionContext(this.injector, () =>
        create(controllers, { component, componentProps }),
      );
      await overlay.present();
      return overlay;
    } catch (reason) {
      console.error(reason);
      void this.failure.tell();
      return undefined;
    }
  }

  private async pageType(page: Page): Promise<PageType | undefined> {
    return typeof page === 'string' ? this.table.find(({ name }) => name === page)?.load() : page;
  }
}

/**
 * Closes the page being created, handing `data` to its opener. It answers false, and leaves what now
 * lies on top alone, when the user has closed the page before.
 */
export function ownClose(): (data?: unknown) => Promise<boolean> {
  const overlays = inject(Overlays);
  const page = inject(DestroyRef);
  return async (data) => {
    if (page.destroyed) return false;
    await overlays.close(data);
    return true;
  };
}

/** What lies over the page, the top one last. */
export function shown(kinds: string): Overlay[] {
  return all(kinds).filter((overlay) => !overlay.classList.contains('overlay-hidden'));
}

function all(kinds: string): Overlay[] {
  return [...document.querySelectorAll<Overlay>(kinds)].sort(
    (a, b) => a.overlayIndex - b.overlayIndex,
  );
}

/** What was told to close while it still came in does so only then. */
const leaving = new WeakSet<Overlay>();

/** What lies over the page, or is about to, without having been told to close. */
function staying(kinds: string): Overlay[] {
  return all(kinds).filter(
    (overlay) => (overlay.presented || overlay.isOpen) && !leaving.has(overlay),
  );
}

function sendAway(overlay: Overlay): void {
  leaving.add(overlay);
  // The list of a field is one overlay, opened again and again.
  void overlay.dismiss().finally(() => leaving.delete(overlay));
}

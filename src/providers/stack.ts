import type { Overlay } from './overlay';
import type { PageFailure } from './page-failure';
import type { PageName } from './page-names';
import {
  type ParamsOf,
  acceptedBy,
  type Page,
  type PageRow,
  type PageType,
  type Params,
} from './page-table';

interface View {
  readonly params?: Params;
  readonly element?: HTMLElement;
}

/**
 * One navigation stack. Its moves run in the order in which they were asked for, and a page is
 * created only after the code that asked for it has ended. A move answers whether it was made.
 */
export class Stack {
  /** Shared with the views of this stack that `askedBy` hands out. */
  private readonly moves: { last: Promise<unknown> } = { last: Promise.resolve() };
  /** The row of each page opened by name, found by the parameters that the page was given. */
  private readonly rows = new WeakMap<Params, PageRow>();
  private readonly firstSteps = new WeakMap<HTMLElement, () => Promise<boolean>>();
  private readonly guards = new WeakMap<HTMLElement, () => Promise<boolean>>();
  private readonly underway = new Set<Page>();
  /** What asks for the moves, where that stands in a page of this stack. */
  private readonly asker?: HTMLElement;

  constructor(
    readonly element: HTMLIonNavElement,
    private readonly table: readonly PageRow[],
    private readonly failure: PageFailure,
  ) {}

  /** The same stack for what stands in one of its pages: a late answer there moves nobody who has left. */
  askedBy(asker: HTMLElement): Stack {
    return Object.create(this, { asker: { value: asker } }) as Stack;
  }

  /** Until the page shows, asking for it again is a double tap and opens no second one. */
  async push<Opened extends Page>(page: Opened, params?: ParamsOf<Opened>): Promise<boolean> {
    if (this.underway.has(page)) return false;
    this.underway.add(page);
    const isOpen = await this.open(page, params, (type, given) => this.put(type, given));
    this.underway.delete(page);
    return isOpen;
  }

  /** Makes these the whole stack; those beneath the last are created when the user goes back. */
  setPages(pages: readonly { page: Page; params?: Params }[]): Promise<boolean> {
    return this.queue(async () =>
      this.element.setPages(
        await Promise.all(pages.map(({ page, params }) => this.resolve(page, params))),
      ),
    );
  }

  setRoot<Opened extends Page>(page: Opened, params?: ParamsOf<Opened>): Promise<boolean> {
    return this.open(
      page,
      params,
      async (type, given) => (await this.mayLeave()) && this.element.setRoot(type, given),
    );
  }

  /** Has the page asked before a move takes it off the top of the stack. */
  guard(page: HTMLElement, mayLeave: () => Promise<boolean>): void {
    this.guards.set(page, mayLeave);
  }

  /** Puts another page in the place of the one on top. */
  replace<Opened extends Page>(page: Opened, params?: ParamsOf<Opened>): Promise<boolean> {
    return this.open(page, params, async (type, given) => {
      const top = (await this.element.getLength()) - 1;
      return (await this.element.push(type, given)) && this.element.removeIndex(top);
    });
  }

  /** Goes back to the page of that name; without one, it takes the place of the one on top. */
  async returnTo(page: PageName): Promise<boolean> {
    const beneath = await this.placeOf(page);
    if (beneath === undefined) return this.replace(page);
    return this.queue(async () => (await this.mayLeave()) && this.element.popTo(beneath));
  }

  insert<Opened extends Page>(
    position: number,
    page: Opened,
    params?: ParamsOf<Opened>,
  ): Promise<boolean> {
    return this.open(page, params, (type, given) => this.element.insert(position, type, given));
  }

  pop(): Promise<boolean> {
    return this.queue(
      async () => (await this.element.canGoBack()) && (await this.mayLeave()) && this.element.pop(),
    );
  }

  /** The user's way back. The page on top may have a step of its own that comes first. */
  async back(): Promise<void> {
    const page = (await this.top())?.element;
    if (!(await (page && this.firstSteps.get(page))?.())) await this.pop();
  }

  /** The step answers whether it did anything; if not, the page is left. */
  beforeBack(page: HTMLElement, step: () => Promise<boolean>): void {
    this.firstSteps.set(page, step);
  }

  popToRoot(): Promise<boolean> {
    return this.queue(
      async () =>
        (await this.element.canGoBack()) && (await this.mayLeave()) && this.element.popToRoot(),
    );
  }

  /** Ends when the moves asked for so far have been made. */
  async settled(): Promise<void> {
    await this.moves.last;
  }

  canGoBack(): Promise<boolean> {
    return this.element.canGoBack();
  }

  /** The page on top, with the row that names it; nothing while the stack is empty. */
  async top(): Promise<{ row?: PageRow; params: Params; element?: HTMLElement } | undefined> {
    const view = (await this.element.getActive()) as View | undefined;
    if (!view) return undefined;
    const params = view.params ?? {};
    return { row: this.rows.get(params), params, element: view.element };
  }

  /** The page on top now shows another thing of its kind, and its address is to name that one. */
  async showsNow(params: Params): Promise<void> {
    const top = await this.top();
    Object.assign(top?.params ?? {}, params);
    this.element.dispatchEvent(new Event('ionNavDidChange'));
  }

  /** A page whose way in fails is taken off again; it would lie there half open, with no way back. */
  private async put(type: PageType, given: Params): Promise<boolean> {
    const beneath = await this.element.getLength();
    try {
      return await this.element.push(type, given);
    } catch (reason) {
      if ((await this.element.getLength()) > beneath) {
        await this.element.removeIndex(beneath, 1, { animated: false });
      }
      throw reason;
    }
  }

  private async placeOf(page: PageName): Promise<number | undefined> {
    for (let place = (await this.element.getLength()) - 1; place >= 0; place--) {
      const view = (await this.element.getByIndex(place)) as View | undefined;
      if (view?.params && this.rows.get(view.params)?.name === page) return place;
    }
    return undefined;
  }

  private async mayLeave(): Promise<boolean> {
    const page = (await this.top())?.element;
    const guard = page && this.guards.get(page);
    return !guard || guard();
  }

  private open(
    page: Page,
    params: Params | undefined,
    move: (type: PageType, given: Params) => Promise<boolean>,
  ): Promise<boolean> {
    return this.queue(async () => {
      const { component, componentProps } = await this.resolve(page, params);
      return move(component, componentProps);
    });
  }

  private async resolve(
    page: Page,
    params: Params = {},
  ): Promise<{ component: PageType; componentProps: Params }> {
    const row = this.table.find(({ name }) => name === page);
    const component = typeof page === 'string' ? await row?.load() : page;
    if (!component) throw new Error(`There is no page named "${String(page)}".`);
    const componentProps = acceptedBy(component, { pageName: row?.name, ...params });
    if (row) this.rows.set(componentProps, row);
    return { component, componentProps };
  }

  private queue(move: () => Promise<boolean>): Promise<boolean> {
    const done = this.moves.last
      .then(() => (!this.asker || isInSight(this.asker)) && move())
      .catch((error: unknown) => this.fail(error));
    this.moves.last = done;
    return done;
  }

  private async fail(error: unknown): Promise<false> {
    console.error(error);
    // A page that failed while it was made lies unseen over the others.
    const unseen = this.element.querySelectorAll(':scope > .ion-page-invisible');
    for (const page of unseen) page.remove();
    void this.failure.tell({ isBlank: !(await this.element.getActive()) });
    return false;
  }
}

/** Whether the user sees the page in which something stands; one that begins to close is gone. */
export function isInSight(element: HTMLElement): boolean {
  const page = element.closest('.ion-page') ?? element;
  const overlay = page.closest<Overlay>('ion-modal, ion-popover');
  return page.getClientRects().length > 0 && overlay?.presented !== false;
}

import type { PageRow, PageType, Params } from './page-table';
import { acceptedBy } from './page-table';

/** A page by its name in the page table, or by its class. */
export type Page = string | PageType;

interface View {
  readonly component?: unknown;
  readonly params?: Params;
  readonly element?: HTMLElement;
}

/**
 * One navigation stack. Its moves run in the order in which they were asked for, and a page is
 * created only after the code that asked for it has ended. A move answers whether it was made.
 */
export class Stack {
  private last: Promise<unknown> = Promise.resolve();

  constructor(
    readonly element: HTMLIonNavElement,
    private readonly table: readonly PageRow[],
  ) {}

  push(page: Page, params?: Params): Promise<boolean> {
    return this.open(page, params, (type, given) => this.element.push(type, given));
  }

  setRoot(page: Page, params?: Params): Promise<boolean> {
    return this.open(page, params, (type, given) => this.element.setRoot(type, given));
  }

  insert(position: number, page: Page, params?: Params): Promise<boolean> {
    return this.open(page, params, (type, given) => this.element.insert(position, type, given));
  }

  pop(): Promise<boolean> {
    return this.queue(async () => (await this.element.canGoBack()) && this.element.pop());
  }

  popToRoot(): Promise<boolean> {
    return this.queue(async () => (await this.element.canGoBack()) && this.element.popToRoot());
  }

  canGoBack(): Promise<boolean> {
    return this.element.canGoBack();
  }

  /** The page on top, with the row that names it; nothing while the stack is empty. */
  async top(): Promise<{ row?: PageRow; params: Params; element?: HTMLElement } | undefined> {
    const view = (await this.element.getActive()) as View | undefined;
    if (!view) return undefined;
    const params = view.params ?? {};
    const row = this.table.find(
      ({ name, page }) => page === view.component && (params['pageName'] ?? name) === name,
    );
    return { row, params, element: view.element };
  }

  private open(
    page: Page,
    params: Params = {},
    move: (type: PageType, given: Params) => Promise<boolean>,
  ): Promise<boolean> {
    const row = this.table.find((row) => (typeof page === 'string' ? row.name : row.page) === page);
    const type = typeof page === 'string' ? row?.page : page;
    if (!type) {
      console.warn(`There is no page named "${String(page)}".`);
      return Promise.resolve(false);
    }
    return this.queue(() => move(type, acceptedBy(type, { pageName: row?.name, ...params })));
  }

  private queue(move: () => Promise<boolean>): Promise<boolean> {
    const done = this.last.then(move).catch((error: unknown) => {
      console.error(error);
      return false;
    });
    this.last = done;
    return done;
  }
}

import { ElementRef, inject, Injectable } from '@angular/core';
import { IonNav } from '@ionic/angular/ion-nav';
import { PageFailure } from './page-failure';
import { PAGE_TABLE } from './page-table';
import { isInSight, Stack } from './stack';

/** The navigation stacks: the window's root stack and those that pages hold. */
@Injectable({ providedIn: 'root' })
export class Navigation {
  private readonly table = inject(PAGE_TABLE);
  private readonly failure = inject(PageFailure);
  private readonly stacks = new WeakMap<HTMLIonNavElement, Stack>();

  get root(): Stack {
    return this.stackOf(document.querySelector<HTMLIonNavElement>('ion-nav#app')!);
  }

  /** The innermost stack whose top page the user sees. */
  async active(): Promise<Stack> {
    let stack = this.root;
    for (;;) {
      const inner = innerStack((await stack.top())?.element);
      if (!inner || !(await inner.getActive())) return stack;
      stack = this.stackOf(inner);
    }
  }

  /** Settles when the page that the user sees stands, also where it lies in a stack within a page. */
  async settled(stack = this.root): Promise<void> {
    await stack.settled();
    const inner = innerStack((await stack.top())?.element);
    if (inner) await this.settled(this.stackOf(inner));
  }

  stackOf(element: HTMLIonNavElement): Stack {
    const stack = this.stacks.get(element) ?? new Stack(element, this.table, this.failure);
    this.stacks.set(element, stack);
    return stack;
  }
}

/** Of the stacks within a page, such as those of its tabs, one shows. */
function innerStack(page: HTMLElement | undefined): HTMLIonNavElement | null | undefined {
  return page?.querySelector<HTMLIonNavElement>('ion-nav:not([hidden])');
}

/**
 * The stack that holds the page being created; it moves only while the user sees that page. In a modal
 * or popover it is the stack of the page beneath, so that what they open takes the place the user came from.
 */
export function ownStack(): Pick<
  Stack,
  | 'push'
  | 'setRoot'
  | 'setPages'
  | 'replace'
  | 'returnTo'
  | 'guard'
  | 'pop'
  | 'back'
  | 'beforeBack'
  | 'popToRoot'
  | 'insert'
  | 'settled'
  | 'showsNow'
> {
  const navigation = inject(Navigation);
  const nav = inject(IonNav, { optional: true }) as { el?: HTMLIonNavElement } | null;
  if (nav?.el) {
    const asker = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    return navigation.stackOf(nav.el).askedBy(asker);
  }
  const beneath = navigation.active();
  return {
    push: async (...move) => (await beneath).push(...move),
    setRoot: async (...move) => (await beneath).setRoot(...move),
    replace: async (...move) => (await beneath).replace(...move),
    returnTo: async (...move) => (await beneath).returnTo(...move),
    setPages: async (...move) => (await beneath).setPages(...move),
    guard: (...guard) => void beneath.then((stack) => stack.guard(...guard)),
    insert: async (...move) => (await beneath).insert(...move),
    pop: async () => (await beneath).pop(),
    back: async () => (await beneath).back(),
    beforeBack: (...step) => void beneath.then((stack) => stack.beforeBack(...step)),
    popToRoot: async () => (await beneath).popToRoot(),
    settled: async () => (await beneath).settled(),
    showsNow: async (...now) => (await beneath).showsNow(...now),
  };
}

/** Tells, once the moves asked for so far have been made, whether the user still sees the page being created. */
export function ownSight(): () => Promise<boolean> {
  const page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const stack = ownStack();
  return async () => {
    await stack.settled();
    return isInSight(page);
  };
}

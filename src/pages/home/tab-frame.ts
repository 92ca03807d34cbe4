import {
  afterNextRender,
  booleanAttribute,
  Component,
  ElementRef,
  inject,
  input,
  linkedSignal,
  viewChildren,
  ViewEncapsulation,
} from '@angular/core';
import { IonIcon, IonNav } from '../../ui/toolkit';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonTabBar } from '@ionic/angular/ion-tab-bar';
import { IonTabButton } from '@ionic/angular/ion-tab-button';
import { Navigation } from '../../providers/navigation';
import { segmentOf, type PageName } from '../../providers/page-names';
import type { Stack } from '../../providers/stack';

export interface Tab {
  /** The name of the page that the tab opens with. */
  readonly root: PageName;
  readonly icon: string;
  readonly title: string;
}

/**
 * A bar of tabs and the page of the one chosen. Either all tabs share a stack, which each starts
 * afresh, or each keeps what was done in it.
 */
@Component({
  selector: 'tab-frame',
  imports: [IonIcon, IonLabel, IonNav, IonTabBar, IonTabButton],
  template: `
    @for (stack of keeps() ? tabs() : ['shared']; track stack) {
      <ion-nav #nav swipeGesture="false" />
    }
    <ion-tab-bar
      [selectedTab]="selected().root"
      [attr.slot]="atTop() ? 'top' : null"
      (keydown)="walk($event)"
    >
      @for (tab of tabs(); track tab.root) {
        <ion-tab-button
          [tab]="tab.root"
          [href]="'#/' + segmentOf(tab.root)"
          [attr.aria-label]="tab.title"
          (ionTabButtonClick)="select(tab)"
        >
          <ion-icon aria-hidden="true" [icon]="tab.icon" />
          @if (!atTop()) {
            <ion-label>{{ tab.title }}</ion-label>
          }
        </ion-tab-button>
      }
    </ion-tab-bar>
  `,
  styleUrl: './tab-frame.css',
  // The bar's look depends on the pages in the stack, which are not part of this template.
  encapsulation: ViewEncapsulation.None,
  host: { '[class.at-top]': 'atTop()' },
})
export class TabFrame {
  readonly tabs = input.required<readonly Tab[]>();
  readonly keeps = input(false, { transform: booleanAttribute });
  /** Whether the bar lies above the page; there it shows icons alone. */
  readonly atTop = input(false, { transform: booleanAttribute });

  /** Without an address the toolkit's tabs cannot be reached by keyboard; nothing ever goes there. */
  protected readonly segmentOf = segmentOf;
  protected readonly selected = linkedSignal(() => this.tabs()[0]);
  private readonly navs = viewChildren<string, ElementRef<HTMLIonNavElement>>('nav', {
    read: ElementRef,
  });
  private readonly navigation = inject(Navigation);

  constructor() {
    afterNextRender(() => void this.open(this.selected()));
  }

  async select(tab: Tab | undefined): Promise<void> {
    const before = this.selected();
    if (!tab || tab === before) return;
    if (this.keeps()) await tellPage(this.stackOf(before), 'Leave');
    this.selected.set(tab);
    // Without a network the page may not come; then the tab can be tapped again.
    if ((await this.open(tab)) || tab !== this.selected()) return;
    this.selected.set(before);
    if (this.keeps()) await this.open(before);
  }

  /** Selects the tab so many places further on, if there is one. */
  step(places: number): void {
    void this.select(this.tabs()[this.tabs().indexOf(this.selected()) + places]);
  }

  /** The arrow keys lead along the bar. */
  protected walk({ key, target }: KeyboardEvent): void {
    const { previousElementSibling: before, nextElementSibling: after } = target as Element;
    const tab = key === 'ArrowLeft' ? before : key === 'ArrowRight' ? after : null;
    tab?.shadowRoot?.querySelector('a')?.focus();
  }

  private async open(tab: Tab): Promise<boolean> {
    const stack = this.stackOf(tab);
    for (const { nativeElement } of this.navs()) {
      nativeElement.hidden = nativeElement !== stack.element;
    }
    if (!this.keeps() || !(await stack.top())) return stack.setRoot(tab.root);
    await tellPage(stack, 'Enter');
    return true;
  }

  private stackOf(tab: Tab): Stack {
    const place = this.keeps() ? this.tabs().indexOf(tab) : 0;
    return this.navigation.stackOf(this.navs()[place].nativeElement);
  }
}

/** Tells what the toolkit tells only when a stack changes: that its page comes or goes. */
async function tellPage(stack: Stack, move: 'Enter' | 'Leave'): Promise<void> {
  const page = (await stack.top())?.element;
  stack.element.dispatchEvent(new Event('ionNavWillChange'));
  for (const when of ['Will', 'Did']) page?.dispatchEvent(new Event(`ionView${when}${move}`));
  stack.element.dispatchEvent(new Event('ionNavDidChange'));
}

import {
  afterRenderEffect,
  booleanAttribute,
  Component,
  computed,
  ElementRef,
  input,
  linkedSignal,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonModal } from '@ionic/angular/ion-modal';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { chevronExpand } from 'ionicons/icons';
import type { Failure } from '../providers/main-server';
import { ConnectionPane } from './connection-pane';
import { PageActions } from './page-actions';
import { PageHeader } from './page-header';
import { SearchBox } from './search-box';
import { IonButton, IonContent, IonIcon } from './toolkit';

/** More would keep the user waiting, and nobody looks through them. */
const MOST_ROWS = 200;

/**
 * A field that opens a list to search and choose from. The list narrows what it holds, or with
 * `asks` hands each search to the page, which then replaces the options.
 */
@Component({
  selector: 'searchable-select',
  imports: [
    ConnectionPane,
    IonButton,
    IonCheckbox,
    IonContent,
    IonIcon,
    IonItem,
    IonLabel,
    IonModal,
    IonRadio,
    IonRadioGroup,
    IonSpinner,
    PageActions,
    PageHeader,
    SearchBox,
  ],
  templateUrl: './searchable-select.html',
  styleUrls: ['./named-row.css', './searchable-select.css'],
})
export class SearchableSelect<T extends { readonly id: string }> {
  protected readonly icons = { chevronExpand };
  readonly label = input.required<string>();
  readonly placeholder = input.required<string>();
  readonly options = input.required<readonly T[]>();
  /** The chosen options; a single choice holds one at most. */
  readonly chosen = input.required<readonly T[]>();
  /** The field that names an option; options of the same name are the same choice. */
  readonly textField = input.required<keyof T>();
  readonly multiple = input(false, { transform: booleanAttribute });
  readonly asks = input(false, { transform: booleanAttribute });
  readonly loading = input(false);
  /** Why there are no options; the list can then be asked for again. */
  readonly failure = input<Failure>();
  /** What stands in place of a list without options. */
  readonly emptyText = input('Nothing to choose from.');

  /** What the list is asked for when it opens. */
  readonly opensWith = input('');

  /** What is typed into the search box, or `opensWith` when the list opens. */
  readonly searched = output<string>();
  readonly chosenChange = output<readonly T[]>();

  protected readonly isOpen = signal(false);
  protected readonly typed = signal('');
  protected readonly draft = linkedSignal(() => this.chosen());

  protected readonly summary = computed(() => this.chosen().map(this.textOf).join(', '));

  /** What was chosen before stays in the list, whatever it holds now; matches come first. */
  protected readonly rows = computed(() => {
    const options = this.options();
    const names = new Set(options.map(this.textOf));
    const all = [...this.chosen().filter((item) => !names.has(this.textOf(item))), ...options];
    const typed = this.typed().trim().toLowerCase();
    const matches = (item: T) => this.textOf(item).toLowerCase().includes(typed);
    const found = all.filter(matches);
    return this.asks() ? [...found, ...all.filter((item) => !matches(item))] : found;
  });

  protected readonly shown = computed(() => this.rows().slice(0, MOST_ROWS));

  protected readonly textOf = (item: T): string => String(item[this.textField()]);

  private readonly group = viewChild<IonRadioGroup, ElementRef<HTMLElement>>('group', {
    read: ElementRef,
  });

  constructor() {
    // The toolkit lets the keyboard into a group only by the radios that it began with.
    afterRenderEffect(() => {
      this.shown();
      const radios = this.radios();
      const entry = radios.find(({ tabIndex }) => tabIndex === 0) ?? radios.at(0);
      void entry?.setButtonTabindex(0);
    });
  }

  /** Arrow keys lead from row to row; the toolkit would choose the next one, which closes the list. */
  protected step(event: KeyboardEvent): void {
    const radios = this.radios();
    const at = radios.indexOf(event.target as HTMLIonRadioElement);
    const move = { ArrowDown: 1, ArrowUp: -1, Enter: 0, ' ': 0 }[event.key];
    if (at < 0 || move === undefined) return;
    event.preventDefault();
    event.stopPropagation();
    if (move) radios.at((at + move) % radios.length)?.focus();
    else radios[at].click();
  }

  private radios(): readonly HTMLIonRadioElement[] {
    return [...(this.group()?.nativeElement.querySelectorAll('ion-radio') ?? [])];
  }

  protected open(): void {
    this.typed.set('');
    this.isOpen.set(true);
    this.searched.emit(this.opensWith());
  }

  protected isDrafted(item: T): boolean {
    return this.draft().some((other) => this.textOf(other) === this.textOf(item));
  }

  protected toggle(item: T): void {
    const others = this.draft().filter((other) => this.textOf(other) !== this.textOf(item));
    this.draft.set(this.isDrafted(item) ? others : [...others, item]);
  }

  protected chooseOne(name: string): void {
    this.draft.set(this.rows().filter((item) => this.textOf(item) === name));
    this.isOpen.set(false);
  }

  protected clear(): void {
    this.draft.set([]);
    this.isOpen.set(false);
  }

  /** However the list was closed, what is ticked counts. */
  protected closed(): void {
    this.isOpen.set(false);
    if (this.draft() !== this.chosen()) this.chosenChange.emit(this.draft());
  }
}

import { booleanAttribute, Component, computed, input, signal } from '@angular/core';
import { madeFrom } from '../../providers/made-from';
import { asText } from '../../providers/reading';
import { Recall } from '../../providers/recall';
import { PageHeader } from '../../ui/page-header';
import { TextRow } from '../../ui/text-row';
import { IonContent } from '../../ui/toolkit';
import { FormActions } from './form-actions';
import { recalledItems } from './free-text-recall';
import type { PickForm } from './pick-form';
import { PickList } from './pick-list';

/** What a search by citation supplies. */
export interface CitationSearch {
  readonly title: string;
  readonly form: PickForm;
  /** A field to type into, below the lists. */
  readonly text?: {
    readonly label: string;
    readonly placeholder: string;
    /** Blanks around a number do not count. */
    readonly isNumber?: true;
    /** What the text must be like before it can be searched for. */
    readonly pattern?: RegExp;
  };
  /** The stored key of each list, and of the text, for earlier searches. */
  readonly recalled: Readonly<Record<string, string>>;
  /** Said when there was no earlier search, and when there is none before the one shown. */
  readonly nothing?: string;
  readonly exhausted?: string;
  /** Whether what the form shows can be searched for; tells the user when not. */
  check?(): boolean;
  /** Answers whether the search counts; a second tap has opened nothing. */
  open(text: string): Promise<boolean>;
}

/** The whole screen of a search by citation; a page can put something above its lists. */
@Component({
  selector: 'citation-form',
  imports: [FormActions, IonContent, PageHeader, PickList, TextRow],
  template: `
    @let given = search();
    <page-header [home]="home()" [title]="given.title" />
    <ion-content>
      <ng-content />
      @for (name of given.form.names; track name) {
        @if (given.form.isShown(name)) {
          <pick-list [form]="given.form" [name]="name" />
        }
      }
      @if (given.text; as field) {
        <text-row
          [label]="field.label"
          [placeholder]="field.placeholder"
          [digits]="!!field.isNumber"
          [(text)]="text"
          (entered)="submit()"
        />
      }
    </ion-content>
    <form-actions
      [disabled]="!canSearch()"
      (previous)="previous()"
      (cleared)="reset()"
      (searched)="submit()"
    />
  `,
  host: { style: 'display: contents' },
})
export class CitationForm {
  readonly search = input.required<CitationSearch>();
  readonly home = input(false, { transform: booleanAttribute });

  protected readonly text = signal('');
  protected readonly canSearch = computed(() => {
    const { pattern } = this.search().text ?? {};
    return !pattern || pattern.test(this.searchText());
  });
  private readonly searchText = computed(() =>
    this.search().text?.isNumber ? this.text().trim() : this.text(),
  );
  private readonly recall = madeFrom(
    this.search,
    ({ recalled, nothing, exhausted }) =>
      new Recall(Object.values(recalled), { nothing, exhausted }),
  );

  protected async submit(): Promise<void> {
    const search = this.search();
    const { form, recalled } = search;
    if (!this.canSearch() || search.check?.() === false) return;
    if (!(await search.open(this.searchText()))) return;
    const entries = Object.entries(recalled).map(([name, key]) => [
      key,
      name === 'text' ? this.searchText() : (form.chosen(name)[0] ?? ''),
    ]);
    this.recall().remember(Object.fromEntries(entries) as Readonly<Record<string, unknown>>);
  }

  protected reset(): void {
    this.search().form.clear();
    this.text.set('');
  }

  protected previous(): void {
    const { form, recalled } = this.search();
    const found = this.recall().previous();
    for (const [name, key] of Object.entries(recalled)) {
      if (!(key in found)) continue;
      if (name !== 'text') form.choose(name, recalledItems(found[key]));
      else this.text.set(asText(found[key]));
    }
  }
}

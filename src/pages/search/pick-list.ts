/*
 * Connects one named list of a PickForm to a SearchableSelect. Options, loading state, failure and
 * choice flow down from the form; searches and choices flow back into it, and the form decides
 * what to load or empty.
 */
import { Component, computed, input, output } from '@angular/core';
import { SearchableSelect } from '../../ui/searchable-select';
import type { PickForm } from './pick-form';

/** One list of a form, as its table describes it. */
@Component({
  selector: 'pick-list',
  imports: [SearchableSelect],
  template: `
    @let list = pick();
    @let options = form().options(name());
    <searchable-select
      [label]="list.label"
      [placeholder]="list.placeholder ?? ''"
      [textField]="list.shows ?? 'name'"
      [multiple]="!!list.multiple"
      [asks]="!!list.asks"
      [options]="options.reply() ?? []"
      [loading]="options.loading()"
      [failure]="options.failure()"
      [chosen]="form().chosen(name())"
      [emptyText]="list.nothing ?? 'Nothing goes with the other choices.'"
      (searched)="search($event)"
      (chosenChange)="form().choose(name(), $event); changed.emit()"
    />
  `,
})
export class PickList {
  readonly form = input.required<PickForm>();
  readonly name = input.required<string>();
  /**
   * Follows the form's own update, so a listener already reads the new choice.
   */
  readonly changed = output();
  /** The user types into the list's search box. */
  readonly typed = output();

  protected readonly pick = computed(() => this.form().pick(this.name()));

  /**
   * An empty text is still passed on, since it loads the list afresh, but it does not count as
   * typing.
   */
  protected search(text: string): void {
    this.form().search(this.name(), text);
    if (text) this.typed.emit();
  }
}

import { Component, computed, input, signal } from '@angular/core';
import { textControl } from '../../../providers/validators';
import { TextField } from '../../../ui/text-field';
import { RowButtons } from '../row-buttons';

/** Texts of one kind, each in a field of its own. */
@Component({
  selector: 'text-rows',
  imports: [RowButtons, TextField],
  template: `
    @for (control of shown(); track control) {
      <text-field [label]="label()" [lines]="3" [control]="control" />
    }
    <row-buttons
      [what]="what()"
      [count]="count()"
      (added)="add()"
      (removed)="count.set(count() - 1)"
    />
  `,
})
export class TextRows {
  readonly label = input.required<string>();
  readonly what = input.required<string>();

  protected readonly count = signal(1);
  /** A removed row keeps its text, which shows again when a row takes its place. */
  private readonly controls = signal([textControl()]);
  protected readonly shown = computed(() => this.controls().slice(0, this.count()));

  /** Every text that was typed, emptied and removed ones too. */
  texts(): readonly string[] {
    return this.controls().flatMap(({ dirty, value }) => (dirty ? [value] : []));
  }

  protected add(): void {
    this.count.set(this.count() + 1);
    if (this.count() > this.controls().length) {
      this.controls.update((controls) => [...controls, textControl()]);
    }
  }
}

/*
 * Keeps one form control per text and publishes their values through the `texts` model. Texts flow
 * in once, at the start; from then on the controls lead, and each edit or removal rebuilds the
 * whole list.
 */
import { Component, input, model, signal, type OnInit } from '@angular/core';
import type { FormControl } from '@angular/forms';
import { textControl } from '../../../providers/validators';
import { TextField } from '../../../ui/text-field';
import { RowButtons } from '../row-buttons';

/** Texts of one kind, each in a field of its own. */
@Component({
  selector: 'text-rows',
  imports: [RowButtons, TextField],
  template: `
    @for (control of controls(); track control) {
      <text-field [label]="label()" [lines]="3" [control]="control" />
    }
    <row-buttons [what]="what()" [count]="controls().length" (added)="add()" (removed)="remove()" />
  `,
})
export class TextRows implements OnInit {
  readonly label = input.required<string>();
  readonly what = input.required<string>();

  /** Every text that was typed, emptied ones too. */
  readonly texts = model.required<readonly string[]>();

  protected readonly controls = signal<readonly FormControl<string>[]>([]);

  ngOnInit(): void {
    for (const text of this.texts()) {
      this.add();
      const control = this.controls().at(-1)!;
      // Counts the text as typed, or `tell` would drop it at the next change in another row.
      control.markAsDirty();
      // Without an event `tell` does not run here; it would publish a list cut short while later
      // texts still wait for their rows.
      control.setValue(text, { emitEvent: false });
    }
    if (!this.controls().length) this.add();
  }

  protected add(): void {
    const control = textControl();
    control.valueChanges.subscribe(() => this.tell());
    this.controls.update((controls) => [...controls, control]);
  }

  /** Its words are withdrawn: they must not be sent. */
  protected remove(): void {
    this.controls.update((controls) => controls.slice(0, -1));
    this.tell();
  }

  private tell(): void {
    // Untouched rows are skipped: 'one', an untouched row and an emptied one give ['one', ''].
    this.texts.set(this.controls().flatMap(({ dirty, value }) => (dirty ? [value] : [])));
  }
}

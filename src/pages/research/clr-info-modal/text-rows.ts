import { Component, computed, input, model, signal, type OnInit } from '@angular/core';
import type { FormControl } from '@angular/forms';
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
export class TextRows implements OnInit {
  readonly label = input.required<string>();
  readonly what = input.required<string>();

  /** Every text that was typed, emptied and removed ones too. */
  readonly texts = model.required<readonly string[]>();

  protected readonly count = signal(0);
  /** A removed row keeps its text, which shows again when a row takes its place. */
  private readonly controls = signal<readonly FormControl<string>[]>([]);
  protected readonly shown = computed(() => this.controls().slice(0, this.count()));

  ngOnInit(): void {
    for (const text of this.texts()) {
      this.add();
      const control = this.controls().at(-1)!;
      control.markAsDirty();
      control.setValue(text, { emitEvent: false });
    }
    if (!this.count()) this.add();
  }

  protected add(): void {
    this.count.set(this.count() + 1);
    if (this.count() > this.controls().length) {
      const control = textControl();
      control.valueChanges.subscribe(() => this.texts.set(this.typed()));
      this.controls.update((controls) => [...controls, control]);
    }
  }

  private typed(): readonly string[] {
    return this.controls().flatMap(({ dirty, value }) => (dirty ? [value] : []));
  }
}

import { inject, signal } from '@angular/core';
import type { FormControl, ValidatorFn } from '@angular/forms';
import { Entitlement } from './entitlement';
import { KEPT, LocalStore } from './local-store';
import { textControl } from './validators';

/**
 * A text that the server keeps, as the user is writing it. What is not saved yet outlives the page,
 * the app and the session, for each reader alone, and no answer of the server writes over it.
 */
export class Draft {
  readonly control: FormControl<string>;
  readonly isUnsaved = signal(false);
  /** What the last `undo` took away. */
  readonly undone = signal('');

  private readonly store = inject(LocalStore);
  private readonly key: string;
  private saved = '';

  constructor(name: string, ...validators: ValidatorFn[]) {
    this.key = `${KEPT}draft ${inject(Entitlement).email} ${name}`;
    this.control = textControl(...validators);
    this.control.setValue(this.store.get(this.key) ?? '');
    this.control.valueChanges.subscribe(() => this.keep());
    this.keep();
  }

  /** Tells what the server has now; it shows unless something else was written. */
  savedIs(text: string): void {
    const isUntouched = this.control.value === this.saved;
    this.saved = text;
    if (isUntouched) this.control.setValue(text);
    else this.keep();
  }

  /** Goes back to what the server has. */
  undo(): void {
    this.undone.set(this.control.value);
    this.control.setValue(this.saved);
  }

  redo(): void {
    this.control.setValue(this.undone());
    this.undone.set('');
  }

  /** Begins the next text, unless one has been begun already. */
  sent(text: string): void {
    if (this.control.value === text) this.control.reset();
  }

  private keep(): void {
    const { value } = this.control;
    this.isUnsaved.set(value !== this.saved);
    if (this.isUnsaved()) this.store.set(this.key, value);
    else this.store.remove(this.key);
  }
}

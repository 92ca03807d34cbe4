import { effect, signal, type WritableSignal } from '@angular/core';
import { Draft } from '../../providers/draft';

/** What goes with a question beside its text. Like that, it outlives the page until it is `empty` again. */
export function questionPart<T>(name: string, empty: T): WritableSignal<T> {
  const { control } = new Draft(`${name} of question`);
  const part = signal(control.value ? (JSON.parse(control.value) as T) : empty);
  effect(() => control.setValue(part() === empty ? '' : JSON.stringify(part())));
  return part;
}

import {
  Component,
  computed,
  effect,
  ElementRef,
  input,
  model,
  output,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import { IonSpinner } from '@ionic/angular/ion-spinner';

/**
 * A search box. A list follows it with `settled`; a form searches with `submitted`, and its button
 * calls `submit`. A text set by the app counts as typed.
 */
@Component({
  selector: 'search-box',
  imports: [IonSearchbar, IonSpinner],
  template: `
    <ion-searchbar
      #bar
      enterkeyhint="search"
      [placeholder]="placeholder()"
      [attr.aria-label]="placeholder()"
      (ionInput)="type($event.detail.value ?? '')"
      (keyup.enter)="submit()"
    />
    @if (isTyping() && searching()) {
      <ion-spinner name="crescent" aria-label="Searching" />
    }
    <ng-content />
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
    }
    ion-searchbar {
      flex: 1;
      padding: var(--gap-small) var(--search-inset, var(--gap));
    }
    ion-spinner {
      width: 20px;
      margin: 0 8px;
    }
  `,
})
export class SearchBox {
  readonly text = model('');
  readonly placeholder = input('Search');
  /** How long typing must have paused, in milliseconds; 0 where nothing follows the typing. */
  readonly pause = input(700);
  readonly settled = output<string>();
  /** What the box shows when the user asks to search for it. */
  readonly submitted = output<string>();
  /** The user has emptied it, by its ✕ or letter by letter. */
  readonly cleared = output();
  /** Blanks alone are no search. */
  readonly canSubmit = computed(() => !!this.text().trim());

  protected readonly searching = signal(false);
  /** Of several boxes that share a text, only the one typed in shows that it searches. */
  protected readonly isTyping = signal(false);
  private readonly bar = viewChild.required<IonSearchbar, ElementRef<HTMLIonSearchbarElement>>(
    'bar',
    {
      read: ElementRef,
    },
  );

  constructor() {
    // A binding would miss a text that is typed and cleared again before the view is drawn.
    effect(() => {
      this.bar().nativeElement.value = this.text();
    });
    let isFirst = true;
    effect((onCleanup) => {
      const text = this.text();
      const pause = untracked(this.pause);
      if (isFirst || !pause) {
        isFirst = false;
        return;
      }
      const timer = setTimeout(() => {
        this.searching.set(false);
        this.isTyping.set(false);
        this.settled.emit(text);
      }, pause);
      untracked(() => this.searching.set(true));
      onCleanup(() => clearTimeout(timer));
    });
  }

  protected type(text: string): void {
    this.isTyping.set(true);
    this.text.set(text);
    if (!text) this.cleared.emit();
  }

  submit(): void {
    if (this.canSubmit()) this.submitted.emit(this.text());
  }
}

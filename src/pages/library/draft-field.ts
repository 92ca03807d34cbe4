import { afterRenderEffect, Component, ElementRef, input, viewChild } from '@angular/core';
import type { Draft } from '../../providers/draft';
import { TextField } from '../../ui/text-field';
import { IonButton } from '../../ui/toolkit';

/**
 * A text that the server keeps, to be written on: below it whether it is saved and the way back, and
 * beside it the text of another device, for the reader to choose.
 */
@Component({
  selector: 'draft-field',
  imports: [IonButton, TextField],
  template: `
    @let draft = of();
    <text-field
      [label]="label()"
      [lines]="lines()"
      [control]="draft.control"
      [messages]="messages()"
      (keydown)="step($event)"
    />
    @if (draft.newer() !== undefined) {
      <section #newer role="group" aria-label="From another device">
        <h3>Saved on another device meanwhile:</h3>
        <p>{{ draft.newer() || '(no text)' }}</p>
        <div class="actions">
          <ion-button fill="outline" (click)="draft.takeNewer()">Take this text</ion-button>
          <ion-button fill="outline" (click)="draft.keepOwn()">Keep mine</ion-button>
        </div>
      </section>
    }
    <div class="row">
      <ng-content select="[before]" />
      <span role="status">{{
        draft.isSaving() ? 'Saving…' : draft.isUnsaved() ? 'Not saved yet' : ''
      }}</span>
      @if (draft.stretches.canUndo()) {
        <ion-button fill="clear" (click)="draft.undo()">Undo</ion-button>
      }
      @if (draft.stretches.canRedo()) {
        <ion-button fill="clear" (click)="draft.redo()">Redo</ion-button>
      }
      <ng-content />
    </div>
  `,
  styles: `
    text-field {
      margin-bottom: var(--gap-small);
    }
    section {
      margin: var(--gap-small) 0;
      padding: 12px;
      border: 1px solid var(--field-line);
      border-radius: var(--radius);
      background: var(--surface);
    }
    h3 {
      margin: 0;
      font-size: 0.875rem;
      font-weight: 600;
    }
    p {
      margin: var(--gap-small) 0;
      white-space: pre-line;
      overflow-wrap: anywhere;
    }
    .row {
      display: flex;
      flex-wrap: wrap;
      align-items: center;
      min-height: 44px;
    }
    span {
      flex: 1;
      color: var(--text-soft);
      font-size: 0.875rem;
    }
  `,
  host: { style: 'display: block' },
})
export class DraftField {
  readonly of = input.required<Draft>();
  readonly label = input.required<string>();
  readonly lines = input<number>();
  readonly messages = input<Readonly<Record<string, string>>>({});

  private readonly newer = viewChild<ElementRef<HTMLElement>>('newer');

  constructor() {
    afterRenderEffect(() => this.newer()?.nativeElement.scrollIntoView({ block: 'nearest' }));
  }

  /** A keyboard's own undo knows nothing of what was dictated or written earlier. */
  protected step(event: KeyboardEvent): void {
    const key = event.key.toLowerCase();
    if (!(event.ctrlKey || event.metaKey) || !['y', 'z'].includes(key)) return;
    event.preventDefault();
    const draft = this.of();
    const before = draft.text();
    if (key === 'y' || event.shiftKey) draft.redo();
    else draft.undo();
    // A text that is set anew leaves the caret at its end.
    const caret = endOfChange(before, draft.text());
    (event.target as HTMLInputElement | HTMLTextAreaElement).setSelectionRange(caret, caret);
  }
}

/** Where the part of `after` ends that `before` had not. */
function endOfChange(before: string, after: string): number {
  const most = Math.min(before.length, after.length);
  let same = 0;
  while (same < most && before.at(-1 - same) === after.at(-1 - same)) same++;
  return after.length - same;
}

/*
 * Takes a text to search for within the results and lists the texts already in force, each of
 * which can be taken back. A submitted text is first remembered and then emitted, so that the
 * button for the previous search can bring it back into the field later. The list itself changes
 * only through the input.
 */
import { Component, input, output } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { arrowUndo, search } from 'ionicons/icons';
import { Recall } from '../../../providers/recall';
import { notBlank, textControl } from '../../../providers/validators';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonIcon } from '../../../ui/toolkit';
import { FacetRow } from '../facet-row';

/** A further text that the cases found must hold, with those searched for before. */
@Component({
  selector: 'search-within',
  imports: [FacetRow, IonButton, IonIcon, ReactiveFormsModule, TextField],
  template: `
    <form [formGroup]="formVar" (ngSubmit)="onSubmit()">
      <text-field
        label="Search within results"
        enterkeyhint="search"
        [control]="formVar.controls.searchtext"
      />
      <ion-button fill="clear" aria-label="Previous search" (click)="prevsearchfilter()">
        <ion-icon slot="icon-only" [icon]="icons.arrowUndo" aria-hidden="true" />
      </ion-button>
      <ion-button type="submit" aria-label="Search" [disabled]="formVar.invalid">
        <ion-icon slot="icon-only" [icon]="icons.search" aria-hidden="true" />
      </ion-button>
    </form>
    @for (text of inForce(); track text) {
      <facet-row checked [counted]="false" (ticked)="takenBack.emit(text)">{{ text }}</facet-row>
    }
  `,
  styles: `
    form {
      display: flex;
      flex-wrap: wrap;
      align-items: flex-end;
      justify-content: flex-end;
      padding: var(--gap) var(--gap) var(--gap-small);
    }
    facet-row {
      display: block;
      border-bottom: 1px solid var(--line);
    }
    text-field {
      flex: 1 1 8rem;
      margin: 0;
    }
  `,
})
export class SearchWithin {
  protected readonly icons = { arrowUndo, search };
  readonly inForce = input<readonly string[]>([]);
  readonly submitted = output<string>();
  /**
   * The rows are drawn as checked, so a tick on one can only mean that its text is to go; the
   * row's own value is not passed on.
   */
  readonly takenBack = output<string>();

  protected readonly formVar = new FormGroup({ searchtext: textControl(notBlank) });
  /**
   * The name 'filterview' must be the same here, where a text is remembered and where it is read
   * back.
   */
  private readonly recall = new Recall(['filterview'], {
    nothing: 'There is no previous search available',
    exhausted: 'There is no previous search data available',
  });

  protected onSubmit(): void {
    // The disabled button guards only itself; this check holds however the form is submitted.
    if (this.formVar.invalid) return;
    // Read before the reset below empties the field. 'Bail Bond' is both remembered and searched
    // for as 'bail bond'.
    const text = this.formVar.getRawValue().searchtext.toLowerCase();
    this.recall.remember({ filterview: text });
    this.submitted.emit(text);
    // The sheet is about to close; a second tap has nothing to search for.
    this.formVar.reset();
  }

  /**
   * Only fills the field; the search goes out when the form is submitted. Where no text comes
   * back, the field keeps what it holds.
   */
  protected prevsearchfilter(): void {
    const { filterview } = this.recall.previous();
    if (typeof filterview === 'string') this.formVar.setValue({ searchtext: filterview });
  }
}

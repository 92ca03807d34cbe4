import { Component, output } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton, IonIcon } from '../../../ui/toolkit';
import { Recall } from '../../../providers/recall';
import { TextField } from '../../../ui/text-field';

/** A further text that the cases found must hold, with those searched for before. */
@Component({
  selector: 'search-within',
  imports: [IonButton, IonIcon, ReactiveFormsModule, TextField],
  template: `
    <form [formGroup]="formVar" (ngSubmit)="onSubmit()">
      <text-field
        label="Search within results"
        enterkeyhint="search"
        [control]="formVar.controls.searchtext"
      />
      <ion-button fill="clear" aria-label="Previous search" (click)="prevsearchfilter()">
        <ion-icon slot="icon-only" name="arrow-undo" />
      </ion-button>
      <ion-button type="submit" aria-label="Search" [disabled]="formVar.invalid">
        <ion-icon slot="icon-only" name="search" />
      </ion-button>
    </form>
  `,
  styles: `
    form {
      display: flex;
      align-items: center;
      padding: var(--gap) var(--gap) var(--gap-small);
    }
    text-field {
      flex: 1;
      margin: 0;
    }
  `,
})
export class SearchWithin {
  readonly submitted = output<string>();

  protected readonly formVar = new FormGroup({
    searchtext: new FormControl('', {
      nonNullable: true,
      validators: (control) => Validators.required(control),
    }),
  });
  private readonly recall = new Recall(['filterview'], {
    nothing: 'There is no previous search available',
    exhausted: 'There is no previous search data available',
  });

  protected onSubmit(): void {
    if (this.formVar.invalid) return;
    const text = this.formVar.getRawValue().searchtext.toLowerCase();
    this.recall.remember({ filterview: text });
    this.submitted.emit(text);
  }

  protected prevsearchfilter(): void {
    const { filterview } = this.recall.previous();
    if (typeof filterview === 'string') this.formVar.setValue({ searchtext: filterview });
  }
}

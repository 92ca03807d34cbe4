import { Component, inject, input, signal } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { PROCESSING, Shop } from '../../../providers/shop';
import { letters, required, textControl } from '../../../providers/validators';
import { PageHeader } from '../../../ui/page-header';
import { TextField } from '../../../ui/text-field';
import { IonButton, IonContent } from '../../../ui/toolkit';
import { StarRating } from '../stars';

/** Writes a review of one product. */
@Component({
  selector: 'page-review',
  imports: [IonButton, IonContent, PageHeader, ReactiveFormsModule, StarRating, TextField],
  template: `
    <page-header title="Review" />
    <ion-content>
      <form class="column" [formGroup]="sign" (ngSubmit)="review()">
        <text-field
          label="Enter Text"
          enterkeyhint="send"
          [control]="sign.controls.text"
          [messages]="{ required: 'Text required', pattern: 'text required' }"
        />
        <star-rating [(rating)]="rate" />
        <ion-button type="submit" expand="block" [disabled]="sign.invalid">Submit</ion-button>
      </form>
    </ion-content>
  `,
  styleUrl: '../shop.css',
  styles: `
    star-rating {
      display: flex;
      justify-content: center;
      margin-bottom: var(--gap);
    }
  `,
})
export class ReviewPage {
  /** The product's id. */
  readonly param2 = input<string>();

  protected readonly sign = new FormGroup({ text: textControl(required, letters) });
  protected readonly rate = signal(0);
  private readonly shop = inject(Shop);
  private readonly customer = this.shop.customer;

  protected async review(): Promise<void> {
    const { text } = this.sign.controls;
    const wait = { ...PROCESSING, enableBackdropDismiss: false };
    await this.shop.addReview(this.customer, this.param2(), text.value, this.rate(), wait);
  }
}

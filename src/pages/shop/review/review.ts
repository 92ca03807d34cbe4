/*
 * Takes a text and a star rating for one product and sends both to the shop. The text lives in the
 * form, the stars in a signal beside it, because star-rating is projected into field-form and is
 * not one of its fields. So review gets the text from the submit event but reads and resets the
 * stars itself.
 */
import { Component, inject, input, signal } from '@angular/core';
import { PROCESSING, Shop } from '../../../providers/shop';
import { letters, required } from '../../../providers/validators';
import { FieldForm, formOf } from '../../../ui/field-form';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { clearSent } from '../fields';
import { StarRating } from '../star-rating';

/** Writes a review of one product. */
@Component({
  selector: 'page-review',
  imports: [IonContent, PageHeader, FieldForm, StarRating],
  template: `
    <page-header title="Review" />
    <ion-content>
      <field-form
        class="column"
        submit="Submit"
        [fields]="fields"
        [form]="form"
        (submitted)="review($event)"
      >
        <star-rating [(rating)]="rate" />
      </field-form>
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
  readonly param2 = input<string | number>();

  protected readonly fields = {
    text: {
      label: 'Enter Text',
      rules: [required, letters],
      messages: { required: 'Text required', pattern: 'text required' },
    },
  };
  /**
   * Built from fields, which must therefore be initialized first.
   */
  protected readonly form = formOf(this.fields);
  protected readonly rate = signal(0);
  private readonly shop = inject(Shop);

  protected async review({ text }: { text: string }): Promise<void> {
    // The property comes after the spread so that it wins over one of that name in PROCESSING.
    const wait = { ...PROCESSING, enableBackdropDismiss: false };
    // When the review was not added, text and stars stay for another try.
    if (!(await this.shop.addReview(this.param2(), text, this.rate(), wait))) return;
    clearSent(this.form.controls.text, text);
    this.rate.set(0);
  }
}

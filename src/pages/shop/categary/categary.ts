import { Component, inject } from '@angular/core';
import { arrowForward } from 'ionicons/icons';
import { Answer } from '../../../providers/answer';
import { ownStack } from '../../../providers/navigation';
import { Shop } from '../../../providers/shop';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { IonContent, IonIcon } from '../../../ui/toolkit';
import { category, type Category } from '../categories';

/** The shop's categories, each leading to its products. */
@Component({
  selector: 'page-categary',
  imports: [AnswerState, IonContent, IonIcon, PageHeader],
  template: `
    <page-header title="categary" />
    <ion-content>
      <answer-state [of]="categories" />
      @for (category of categories.reply(); track category.category_id) {
        <button type="button" class="list-row" (click)="open(category)">
          {{ category.name }}
          <ion-icon aria-hidden="true" [icon]="arrowForward" />
        </button>
      }
    </ion-content>
  `,
  styles: `
    button {
      display: flex;
      justify-content: space-between;
      align-items: center;
      min-height: 52px;
    }
  `,
})
export class CategaryPage {
  protected readonly arrowForward = arrowForward;
  private readonly stack = ownStack();
  private readonly shop = inject(Shop);
  protected readonly categories = new Answer(() => this.shop.list('catogery', { read: category }));

  constructor() {
    void this.categories.load();
  }

  protected open({ category_id, name }: Category): void {
    void this.stack.push('CategoryPage', { categoryid: category_id, namevalue: name });
  }
}

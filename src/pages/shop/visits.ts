import { ElementRef, inject } from '@angular/core';
import type { Answer } from '../../providers/answer';
import { Shop } from '../../providers/shop';

/** Runs whenever the page being created is entered, the first time included. */
export function onVisit(run: () => void): void {
  const page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  page.addEventListener('ionViewWillEnter', run);
}

/** For a page of the customer's own: each visit loads it anew, and shows nothing of whoever shopped before. */
export function loadOnVisits<Reply>(
  answer: Answer<Reply>,
  load: () => Promise<unknown> = () => answer.load(),
): void {
  const shop = inject(Shop);
  let last = shop.customer.customer_id;
  onVisit(() => {
    const { customer_id } = shop.customer;
    if (customer_id !== last) answer.clear();
    last = customer_id;
    void load();
  });
}

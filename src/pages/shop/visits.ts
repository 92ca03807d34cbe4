import { ElementRef, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import type { Answer } from '../../providers/answer';
import { Shop } from '../../providers/shop';
import { isInSight } from '../../providers/stack';

/**
 * Runs whenever the page being created is entered, the first time included. A sign-in that ends while
 * the page shows begins a new visit too.
 */
export function onVisit(run: () => void): void {
  const page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  page.addEventListener('ionViewWillEnter', run);
  inject(Shop)
    .signedIn.pipe(takeUntilDestroyed())
    .subscribe(() => isInSight(page) && run());
}

/** Runs on each visit of somebody other than the one before. */
export function onOtherCustomer(run: () => void): void {
  const shop = inject(Shop);
  let last = shop.customer.customer_id;
  onVisit(() => {
    const { customer_id } = shop.customer;
    if (customer_id !== last) run();
    last = customer_id;
  });
}

/** For a page of the customer's own: each visit loads it anew, and shows nothing of whoever shopped before. */
export function loadOnVisits<Reply>(
  answer: Answer<Reply>,
  load: () => Promise<unknown> = () => answer.load(),
): void {
  onOtherCustomer(() => answer.clear());
  onVisit(() => void load());
}

import { ElementRef, inject } from '@angular/core';
import { Shop } from '../../providers/shop';

/** Runs whenever the page being created is entered, the first time included. */
export function onVisit(run: () => void): void {
  const page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  page.addEventListener('ionViewWillEnter', run);
}

/**
 * For a page of the customer's own: runs at once, and again when somebody else shops by the time the
 * page is entered, such as a guest who has signed in on the way.
 */
export function forEachCustomer(run: () => void): void {
  const shop = inject(Shop);
  let last = shop.customer.customer_id;
  onVisit(() => {
    const { customer_id } = shop.customer;
    if (customer_id === last) return;
    last = customer_id;
    run();
  });
  run();
}

/*
 * Asks why an ordered product is given back, by handing the shared reason form the return script
 * and the product's id.
 */
import { Component, input } from '@angular/core';
import { assumed } from '../../../environments/assumptions';
import { ReasonForm } from '../reason-form';

@Component({
  selector: 'page-return',
  imports: [ReasonForm],
  template: `<reason-form title="return" [script]="script" [product]="pid()" />`,
})
export class ReturnPage {
  readonly pid = input<string | number>();
  protected readonly script = assumed.shop.scripts.returnOrder;
}

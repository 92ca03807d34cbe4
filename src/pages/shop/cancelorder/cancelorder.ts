import { Component, input } from '@angular/core';
import { assumed } from '../../../environments/assumptions';
import { ReasonForm } from '../reason-form';

@Component({
  selector: 'page-cancelorder',
  imports: [ReasonForm],
  template: `<reason-form
    title="cancelorder"
    [script]="script"
    [product]="pid()"
    [untouched]="null"
  />`,
})
export class CancelorderPage {
  readonly pid = input<string | number>();
  protected readonly script = assumed.shop.scripts.cancelOrder;
}

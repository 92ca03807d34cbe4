import { Component, input } from '@angular/core';
import { environment } from '../../../environments/environment';
import { ReasonForm } from '../reason-form';

@Component({
  selector: 'page-return',
  imports: [ReasonForm],
  template: `<reason-form title="return" [script]="script" [product]="pid()" />`,
})
export class ReturnPage {
  readonly pid = input<string | number>();
  protected readonly script = environment.shopReturns.returnOrder;
}

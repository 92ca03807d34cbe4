import { Component } from '@angular/core';
import { IonFooter } from '@ionic/angular/ion-footer';

/**
 * What a page can do, at its foot: its buttons, the main one filled and last, and above them a search
 * box or what bears the attribute `above`.
 */
@Component({
  selector: 'page-actions',
  imports: [IonFooter],
  template: `
    <ion-footer class="ion-no-border">
      <ng-content select="search-box, [above]" />
      <div class="actions"><ng-content /></div>
    </ion-footer>
  `,
  styles: `
    ion-footer {
      --search-inset: 0;
      padding: var(--gap-small) var(--gap) calc(var(--gap-small) + var(--ion-safe-area-bottom, 0px));
      border-top: 1px solid var(--line);
      background: var(--page);
    }
  `,
  host: { style: 'display: contents' },
})
export class PageActions {}

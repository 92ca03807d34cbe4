import { Component, inject, signal } from '@angular/core';
import { BonusPlans, type BonusPlan } from '../../../providers/bonus-plans';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';

/** What a referral earns, plan by plan. */
@Component({
  selector: 'page-viewbonous',
  imports: [IonContent, PageHeader],
  template: `
    <page-header home title="Refferal Bonus" />
    <ion-content class="ion-padding">
      <table>
        <thead>
          <tr>
            <th scope="col">Package Name</th>
            <th scope="col">Package Price</th>
            <th scope="col">Referral Bonus</th>
          </tr>
        </thead>
        <tbody>
          @for (plan of data(); track $index) {
            <tr>
              <td>{{ plan.referral_plan }}</td>
              <td>{{ plan.price_including_GST }}</td>
              <td>{{ plan.referral_bonus_price }}</td>
            </tr>
          }
        </tbody>
      </table>
    </ion-content>
  `,
  styles: `
    table {
      width: 100%;
      max-width: 560px;
      margin: 0 auto;
      border-collapse: collapse;
      background: var(--surface);
      /* Three columns must fit, however large the letters are. */
      font-size: min(1rem, 5.5vw);
    }
    th,
    td {
      padding: 10px;
      border: 1px solid var(--line);
      font-variant-numeric: tabular-nums;
      text-align: end;
    }
    th {
      color: var(--text-soft);
      font-size: 0.875em;
    }
    th:first-child,
    td:first-child {
      text-align: start;
    }
    td:first-child {
      overflow-wrap: anywhere;
    }
  `,
})
export class ViewbonousPage {
  protected readonly data = signal<readonly BonusPlan[]>([]);

  constructor() {
    void inject(BonusPlans)
      .load()
      .then((plans) => this.data.set(plans));
  }
}

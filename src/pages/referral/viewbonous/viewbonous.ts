import { Component, inject } from '@angular/core';
import { Answer } from '../../../providers/answer';
import { BonusPlans } from '../../../providers/bonus-plans';
import { AnswerState } from '../../../ui/answer-state';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';

/** What a referral earns, plan by plan. */
@Component({
  selector: 'page-viewbonous',
  imports: [AnswerState, IonContent, PageHeader],
  template: `
    <page-header home title="Refferal Bonus" />
    <ion-content class="ion-padding">
      @if (answer.reply(); as reply) {
        <table>
          <thead>
            <tr>
              <th scope="col">Package Name</th>
              <th scope="col">Package Price</th>
              <th scope="col">Referral Bonus</th>
            </tr>
          </thead>
          <tbody>
            @for (plan of reply.bonus_plans; track $index) {
              <tr>
                <td>{{ plan.referral_plan }}</td>
                <td>{{ plan.price_including_GST }}</td>
                <td>{{ plan.referral_bonus_price }}</td>
              </tr>
            }
          </tbody>
        </table>
      }
      <answer-state [of]="answer" />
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
  private readonly bonusPlans = inject(BonusPlans);
  protected readonly answer = new Answer(() => this.bonusPlans.load());

  constructor() {
    void this.answer.load();
  }
}

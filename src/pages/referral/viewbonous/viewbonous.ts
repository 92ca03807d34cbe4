/*
 * Loads the bonus plans once, when the page is built, and lists them in a table. The table waits
 * for a reply, while `answer-state` is handed the same `answer` throughout. The style rules
 * measure the width of the content, not of the window, which is why `ion-content` is made a
 * container. Below 18rem the header row disappears and each cell prints its `data-name` above the
 * value, so these attributes have to be kept in step with the column headings.
 */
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
                <td data-name="Package Name">{{ plan.referral_plan }}</td>
                <td data-name="Package Price">{{ plan.price_including_GST }}</td>
                <td data-name="Referral Bonus">{{ plan.referral_bonus_price }}</td>
              </tr>
            }
          </tbody>
        </table>
      }
      <answer-state [of]="answer" />
    </ion-content>
  `,
  styles: `
    ion-content {
      container-type: inline-size;
    }
    table {
      width: 100%;
      max-width: 560px;
      margin: 0 auto;
      border-collapse: collapse;
      background: var(--surface);
    }
    th,
    td {
      padding: 10px 8px;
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
    @container (width < 22rem) {
      table {
        font-size: 0.875rem;
      }
    }
    /* Large letters leave no room for three columns. */
    @container (width < 18rem) {
      thead {
        display: none;
      }
      tr {
        display: block;
        border: 1px solid var(--line);
      }
      td,
      td:first-child {
        display: block;
        border: 0;
        text-align: start;
      }
      td::before {
        content: attr(data-name);
        display: block;
        color: var(--text-soft);
      }
    }
  `,
})
export class ViewbonousPage {
  private readonly bonusPlans = inject(BonusPlans);
  /**
   * Passing a function puts the request off until `load` is called. The template reads this one
   * object for both the rows and the state.
   */
  protected readonly answer = new Answer(() => this.bonusPlans.load());

  constructor() {
    // The promise is dropped on purpose, since the template follows the outcome through `answer`.
    void this.answer.load();
  }
}

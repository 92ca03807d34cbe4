/*
 * Lays out label and value pairs as a description list, with an optional button line at the end.
 * The page hands in the rows; each value is cut into parts by a method of the component, and the
 * template puts a possible line break after each part. A tap on the button only emits an event, so
 * what it does is up to the page.
 */
import { booleanAttribute, Component, input, output } from '@angular/core';
import { IonButton } from './toolkit';

/**
 * The template reads the pair by position, so label and value must keep this order.
 */
export type Detail = readonly [label: string, value: string | number | null | undefined];

/** What is known of a person, an order or an account, line by line. */
@Component({
  selector: 'details-table',
  imports: [IonButton],
  template: `
    <dl [class.sums]="sums()">
      @for (detail of rows(); track $index) {
        <div>
          <dt>{{ detail[0] }}</dt>
          <dd>
            @for (part of partsOf(detail[1]); track $index) {
              <span>{{ part }}</span><wbr />
            }
          </dd>
        </div>
      }
      @if (action()) {
        <div>
          <dt>Action</dt>
          <dd>
            <ion-button size="small" fill="outline" (click)="acted.emit()">{{
              action()
            }}</ion-button>
          </dd>
        </div>
      }
    </dl>
  `,
  styles: `
    :host {
      display: block;
      container-type: inline-size;
    }
    dl {
      display: grid;
      grid-template-columns: fit-content(35%) 1fr;
      overflow: hidden;
      margin: 0 0 28px;
      border: 1px solid var(--line);
      border-radius: var(--radius);
    }
    div {
      display: grid;
      grid-template-columns: subgrid;
      grid-column: 1 / -1;
      align-items: center;
      column-gap: 12px;
      padding: 10px var(--gap);
    }
    div:nth-child(odd) {
      background: var(--surface);
    }
    dt {
      color: var(--text-soft);
    }
    dd {
      margin: 0;
      overflow-wrap: anywhere;
      white-space: pre-line;
    }
    ion-button {
      margin: 0;
    }
    /* Large letters leave no room beside a label. */
    @container (width < 20rem) {
      dl:not(.sums) div {
        display: block;
      }
    }
    .sums {
      grid-template-columns: auto 1fr;
    }
    .sums dd {
      font-variant-numeric: tabular-nums;
      text-align: end;
    }
    .sums div:last-child {
      font-size: 1.125rem;
      font-weight: 600;
    }
  `,
})
export class DetailsTable {
  /**
   * Lines are tracked by index, so two rows may share a label. A null or undefined value still
   * shows its label, beside an empty cell.
   */
  readonly rows = input.required<readonly Detail[]>();
  /** Amounts of money, the last of which is their total. */
  readonly sums = input(false, { transform: booleanAttribute });
  /** What a button in the last line says. */
  readonly action = input<string>();
  /**
   * Carries no value, and can fire only while `action` holds a text that is not empty, since
   * otherwise the button is not drawn.
   */
  readonly acted = output();

  /** A long address breaks behind its "@" rather than in a word. */
  protected partsOf(value: Detail[1]): readonly string[] {
    return String(value ?? '').match(/[^@]+@?/g) ?? [];
  }
}

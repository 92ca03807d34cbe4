/*
 * Lists the office's phone numbers and mail address as links, below whatever content the host
 * places inside. Phones and mobiles are two lists, and each becomes a paragraph of its own with
 * commas between the numbers.
 */
import { Component } from '@angular/core';
import { environment } from '../../environments/environment';

/** The numbers and the address under which the office is reached; a tap dials or begins a mail. */
@Component({
  selector: 'office-lines',
  template: `
    <ng-content />
    @for (numbers of [office.phones, office.mobiles]; track $index) {
      <p>
        @for (number of numbers; track number) {
          <a [href]="'tel:' + number">{{ number }}</a>{{ $last ? '' : ', ' }}
        }
      </p>
    }
    <p>
      <strong>Toll-free:</strong>&ngsp;<a [href]="'tel:' + office.tollFree">{{
        office.tollFree
      }}</a>
    </p>
    <p>
      <a [href]="'mailto:' + office.email">{{ office.email }}</a>
    </p>
  `,
  styles: `
    :host {
      display: block;
      padding: var(--gap-small) var(--gap);
      border: 1px solid var(--line);
      border-radius: var(--radius);
      background: var(--surface);
    }
    p {
      margin: 0;
    }
    a {
      display: inline-block;
      max-width: 100%;
      padding: 8px 0;
      color: var(--accent);
      overflow-wrap: anywhere;
    }
  `,
})
export class OfficeLines {
  /**
   * A number is both the visible text and, unchanged, the `tel:` target, so it must be written in
   * a form that can be dialled.
   */
  protected readonly office = environment.office;
}

/*
 * Shows a term as a heading with its explanation, which is HTML, beneath it. Both come in as
 * inputs, so the page makes no request of its own; its button carries the term on to a page of
 * results.
 */
import { Component, computed, input } from '@angular/core';
import { ownStack } from '../../../providers/navigation';
import type { PageName } from '../../../providers/page-names';
import { ServerText } from '../../../ui/server-text/server-text';
import { TextScreen } from '../../../ui/server-text/text-screen';
import { IonButton } from '../../../ui/toolkit';

/** What a legal term or maxim means, and the way to the cases that speak of it. */
@Component({
  selector: 'page-dictionary',
  imports: [IonButton, ServerText, TextScreen],
  template: `
    <text-screen [title]="title()">
      <h1>{{ param2() }}</h1>
      <server-text [html]="param1()" />
      <p>
        <ion-button fill="outline" (click)="goToCitationPage()">Search cases</ion-button>
      </p>
    </text-screen>
  `,
  styleUrls: ['../heading.css', './term-details.css'],
})
export class TermDetails {
  readonly pageName = input<PageName>('DictionaryDetails');
  readonly param1 = input('');
  readonly param2 = input('');

  private readonly stack = ownStack();

  /**
   * Any page name but 'MaximDetails' gets the dictionary's title.
   */
  protected readonly title = computed(() =>
    this.pageName() === 'MaximDetails' ? 'Maxim Details' : 'Legal Dictionary',
  );

  protected goToCitationPage(): void {
    // The parameters shift: the term is `param2` here but `param1` on the page that opens.
    void this.stack.push('DefaultResult', { param1: this.param2(), param2: 'all', param3: '5' });
  }
}

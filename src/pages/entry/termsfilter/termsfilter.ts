/*
 * Shows the terms as a plain run of headings and paragraphs. The texts sit in one constant that
 * the template loops over, so a new section takes only a new pair. The signup page opens it as a
 * modal.
 */
import { Component } from '@angular/core';
import { IonContent } from '../../../ui/toolkit';
import { PageHeader } from '../../../ui/page-header';

/**
 * The heading comes first and the text second, as the template reads them by position. It also
 * tracks the rows by heading, so no two headings may be the same.
 */
const TERMS: readonly (readonly [heading: string, text: string])[] = [
  [
    'Your account',
    'An account is for one person. Keep your password to yourself, and tell us when your address or mobile number changes.',
  ],
  [
    'What you may read',
    'Your subscription decides which journals and courts are open to you, and for how long. A free trial ends by itself.',
  ],
  [
    'Use of the texts',
    'You may read, print and cite the reports for your own practice and study. Selling them or copying them in bulk is not allowed.',
  ],
  [
    'Care and its limits',
    'The reports are edited with care, but they are no legal advice. Check the certified copy before you rely on a text in court.',
  ],
  [
    'Your details',
    'We use your details to run your account, to send you codes and to tell you about your subscription.',
  ],
  [
    'Ending',
    'You may stop using the library at any time. We may close an account that breaks these terms.',
  ],
];

@Component({
  selector: 'page-article',
  imports: [IonContent, PageHeader],
  template: `
    <page-header title="Terms & Conditions" />
    <ion-content class="ion-padding">
      @for (term of terms; track term[0]) {
        <h2>{{ term[0] }}</h2>
        <p>{{ term[1] }}</p>
      }
    </ion-content>
  `,
  styles: `
    h2 {
      margin: var(--gap) 0 4px;
      font-size: 1rem;
      font-weight: 600;
    }
    p {
      margin: 0;
    }
  `,
})
export class TermsfilterPage {
  /**
   * A template reaches only members of its class, not constants of the module.
   */
  protected readonly terms = TERMS;
}

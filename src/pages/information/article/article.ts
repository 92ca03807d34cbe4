/*
 * Renders one of the fixed articles, picked by the page name that comes in as an input. The
 * template walks the sections in order: heading, paragraphs, then list, leaving out what a section
 * lacks. Splitting a text at its asterisks puts the marked words at odd indexes, which get the
 * bold class: '*A* makes B' becomes '', 'A' and ' makes B', and the run at index 1 is bold. The
 * empty first run keeps that count right.
 */
import { Component, computed, input } from '@angular/core';
import { PageHeader } from '../../../ui/page-header';
import { IonContent } from '../../../ui/toolkit';
import { articles, type ArticleName } from './articles';

/** A page that shows a fixed text: the one that bears its name. */
@Component({
  selector: 'page-article',
  imports: [IonContent, PageHeader],
  template: `
    <page-header [title]="article().title" />
    <ion-content class="ion-padding">
      <article tabindex="0" [attr.aria-label]="article().title">
        @for (section of article().sections; track section) {
          @if (section.heading) {
            <h2>{{ section.heading }}</h2>
          }
          @for (text of section.texts; track text) {
            <p>
              @for (run of text.split('*'); track $index) {
                <span [class.name]="$odd">{{ run }}</span>
              }
            </p>
          }
          @if (section.list) {
            <ul>
              @for (item of section.list; track item) {
                <li>{{ item }}</li>
              }
            </ul>
          }
        }
      </article>
    </ion-content>
  `,
  styles: `
    article {
      max-width: 42rem;
      margin: 0 auto;
    }
    h2 {
      margin: calc(1.5 * var(--gap)) 0 4px;
      font-size: 1rem;
      font-weight: 600;
      text-decoration: underline;
      text-underline-offset: 3px;
    }
    h2:first-child {
      margin-top: 0;
    }
    .name {
      font-weight: 600;
    }
    p {
      margin: 0 0 12px;
    }
    ul {
      margin: 0;
      padding-inline-start: 1.25rem;
    }
    li {
      margin-bottom: 4px;
    }
  `,
})
export class ArticlePage {
  readonly pageName = input.required<ArticleName>();
  /**
   * Computed, because a required input throws when read before it is bound, as it would be in a
   * plain field initializer.
   */
  protected readonly article = computed(() => articles[this.pageName()]);
}

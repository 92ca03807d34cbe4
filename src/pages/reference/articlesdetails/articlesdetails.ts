/*
 * Shows an article's title at once and its text as soon as the server has answered. Until there is
 * a text, the answer state stands in its place.
 */
import { Component, input, type OnInit } from '@angular/core';
import { AnswerState } from '../../../ui/answer-state';
import { ServerText } from '../../../ui/server-text/server-text';
import { TextScreen } from '../../../ui/server-text/text-screen';
import { servedText } from '../served-text';

/** An article. Its title is known before its text, and stays when there is none. */
@Component({
  selector: 'article-details',
  imports: [AnswerState, ServerText, TextScreen],
  template: `
    <text-screen title="Articles Details">
      <h1>{{ param2() }}</h1>
      @if (text.reply(); as html) {
        <server-text [html]="html" />
      } @else {
        <answer-state missing="There is no text to show." [of]="text" />
      }
    </text-screen>
  `,
  styleUrl: '../heading.css',
})
export class ArticlesDetails implements OnInit {
  readonly param1 = input('');
  readonly param2 = input('');

  /**
   * Passed as a function because the inputs are not set yet when fields are initialised. Without
   * an id it yields undefined instead of a request.
   */
  protected readonly text = servedText(() =>
    this.param1()
      ? { path: 'api/articles/full', query: [['id', this.param1()]], field: 'article' }
      : undefined,
  );

  /**
   * The earliest hook at which param1 can be read.
   */
  ngOnInit(): void {
    void this.text.load();
  }
}

/*
 * Collects a judgement piece by piece in `html`, to which callers may also push directly. `say`
 * and `cite` number their paragraphs and send sentences through `write`; headings, quotations,
 * lists and tables put their text in as HTML, neither escaped nor filled. `next` and `write` share
 * one generator, so the order of calls shapes the text.
 */
import { write, type Slots } from './prose';
import type { Random } from './random';

/** A judgement while it is written, as pieces of HTML that end between words. */
export class Manuscript {
  readonly html: string[] = [];
  private paragraph = 0;
  /**
   * Keyed by the array itself and not by its contents, so callers must pass the same stock object
   * each time; a copy would start a supply of its own.
   */
  private readonly unused = new Map<readonly string[], string[]>();

  constructor(
    private readonly random: Random,
    private readonly slots: Slots,
  ) {}

  heading(title: string): void {
    this.html.push(`<h3>${title}</h3>`);
  }

  subheading(title: string): void {
    this.html.push(`<h4>${title}</h4>`);
  }

  /** A numbered paragraph. */
  say(...sentences: readonly string[]): void {
    this.add(sentences, this.slots);
  }

  /** A numbered paragraph about a case, whose link stands for "$cited". */
  cite(link: string, ...sentences: readonly string[]): void {
    // Only `cited` is answered here; other names fall through to the slots of the judgement.
    this.add(sentences, (name) => (name === 'cited' ? link : this.slots(name)));
  }

  quote(...paragraphs: readonly string[]): void {
    this.html.push('<blockquote>');
    for (const paragraph of paragraphs) this.html.push('<p>', paragraph, '</p>');
    this.html.push('</blockquote>');
  }

  list(items: readonly string[]): void {
    this.html.push('<ul>');
    for (const item of items) this.html.push('<li>', item, '</li>');
    this.html.push('</ul>');
  }

  table(headings: readonly string[], rows: readonly (readonly string[])[]): void {
    this.html.push('<table><thead><tr>');
    for (const heading of headings) this.html.push(`<th>${heading}</th>`);
    this.html.push('</tr></thead><tbody>');
    for (const row of rows) {
      this.html.push('<tr>');
      for (const cell of row) this.html.push('<td>', cell, '</td>');
      this.html.push('</tr>');
    }
    this.html.push('</tbody></table>');
  }

  /** A sentence of the stock; none comes again before all have come. */
  next(stock: readonly string[]): string {
    let left = this.unused.get(stock);
    // Refilled with a copy, since `splice` would otherwise empty the stock itself. Just after a
    // refill the sentence used last may come again.
    if (!left?.length) this.unused.set(stock, (left = [...stock]));
    return left.splice(this.random.between(0, left.length - 1), 1)[0];
  }

  private add(sentences: readonly string[], slots: Slots): void {
    this.html.push(`<p>${++this.paragraph}. `);
    for (const sentence of sentences) this.html.push(...write(sentence, this.random, slots));
    this.html.push('</p>');
  }
}

/** Elements with which notes are written; any other "<" belongs to the words. */
const TAG =
  /<(\/?)(a|b|blockquote|br|div|em|font|h[1-6]|i|li|ol|p|pre|s|small|span|strike|strong|sub|sup|u|ul)(?:\s+[\w-]+=(?:"[^"]*"|'[^']*'|[^\s"'>]+))*\s*\/?>/gi;
const BREAK = /^(br|\/(blockquote|div|h[1-6]|li|p|pre))$/i;

/**
 * A note's words without its markup; where a line or paragraph ended, a line ends. What is opened but
 * never closed is no markup: "sub-clause <i> of s.3".
 */
export function plainNote(note: string): string {
  const markup = markupIn(note);
  if (!markup.size) return note;
  return note
    .replace(TAG, (tag, slash: string, name: string, at: number) => {
      if (!markup.has(at)) return tag;
      return BREAK.test(slash + name) ? '\n' : '';
    })
    .replace(/\n$/, '');
}

/** Where the tags stand that belong to a pair, or need none. */
function markupIn(note: string): ReadonlySet<number> {
  const markup = new Set<number>();
  const open: { readonly name: string; readonly at: number }[] = [];
  for (const { 1: slash, 2: tag, index: at } of note.matchAll(TAG)) {
    const name = tag.toLowerCase();
    if (name === 'br') markup.add(at);
    else if (!slash) open.push({ name, at });
    else {
      const pair = open.map((other) => other.name).lastIndexOf(name);
      if (pair >= 0) markup.add(open[pair].at).add(at);
      open.splice(pair >= 0 ? pair : open.length);
    }
  }
  return markup;
}

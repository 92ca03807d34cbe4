/** Elements with which notes are written; any other "<" belongs to the words. */
const TAG =
  /<(\/?)(a|b|blockquote|br|div|em|font|h[1-6]|i|li|ol|p|pre|s|small|span|strike|strong|sub|sup|u|ul)(?:\s+[\w-]+=(?:"[^"]*"|'[^']*'|[^\s"'>]+))*\s*\/?>/gi;
const BREAK = /^(br|\/(blockquote|div|h[1-6]|li|p|pre))$/i;

/** A note's words without its markup; where a line or paragraph ended, a line ends. */
export function plainNote(note: string): string {
  let isMarkup = false;
  const text = note.replace(TAG, (_, slash: string, name: string) => {
    isMarkup = true;
    return BREAK.test(slash + name) ? '\n' : '';
  });
  return isMarkup ? text.replace(/\n$/, '') : note;
}

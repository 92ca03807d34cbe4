/** An act's name as the search writes it before the number of a section. */
export function actKey(name: string): string {
  return name.toLowerCase().replace(/[ .(),-]/g, '');
}

/** The names of a bench as a law report gives them: "A,J., B,J., and C,J.". */
export function judgesLine(judges: readonly string[]): string {
  const others = judges.slice(0, -1).map((name) => `${name},J.,\u00a0`);
  const last = judges.slice(-1).map((name) => `${others.length ? 'and ' : ''}${name},J.`);
  return [...others, ...last].join('');
}

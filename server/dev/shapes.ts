import type { Answer } from '../http';

/**
 * The servers for which this one stands may send one value in several shapes, and a client must read
 * them all. "usual" is how the routes write it; "other" is one text for a list of one, digits for
 * numbers, texts for true and false, nothing for what is empty, and bare texts sent as HTML.
 */
const all = ['usual', 'other'] as const;
export type Shapes = (typeof all)[number];

const atStart = shapesOf(process.env['SHAPES']) ?? 'usual';
let shapes: Shapes = atStart;

export function shapesOf(name: string | undefined): Shapes | undefined {
  return all.find((known) => known === name);
}

export function setShapes(wanted: Shapes = atStart): void {
  shapes = wanted;
}

/** The research desk sends questions, answers and lists of choices in one shape only. */
const settled = /^opi\/clrResource\//;

export function shaped(path: string, answer: Answer): Answer {
  if (shapes === 'usual' || settled.test(path) || !('json' in answer)) return answer;
  const json = otherwise(answer.json);
  const { status } = answer;
  return typeof json === 'string'
    ? { status, bytes: Buffer.from(JSON.stringify(json)), type: 'text/html; charset=utf-8' }
    : { ...answer, json };
}

function otherwise(value: unknown): unknown {
  if (typeof value === 'number' || typeof value === 'boolean') return String(value);
  if (Array.isArray(value)) return value.map(otherwise);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value)
    .filter(([, field]) => !isEmpty(field))
    .map(([name, field]) => [name, isOneText(field) ? field[0] : otherwise(field)]);
  return Object.fromEntries(fields);
}

const isOneText = (value: unknown): value is readonly [string] =>
  Array.isArray(value) && value.length === 1 && typeof value[0] === 'string';

const isEmpty = (value: unknown) =>
  value === '' || value == null || (typeof value === 'object' && !Object.keys(value).length);

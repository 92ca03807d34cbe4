/**
 * How a reply becomes what the app works with. Servers send a number or its digits, a list or its one
 * value, null or nothing at all: each reader makes one form of them all, and never fails for a field
 * that is merely odd. Beside the readers of a record stands its type: `Reading<typeof reader>`.
 */
export type Read<Value> = (sent: unknown) => Value;

export type Reading<Reader> = Reader extends Read<infer Value> ? Value : never;

type Fields = Readonly<Record<string, Read<unknown>>>;
type RecordOf<Table extends Fields> = {
  readonly [Name in keyof Table]: Reading<Table[Name]>;
};
type Sent = Readonly<Record<string, unknown>>;

/** Thrown for a reply that lacks what it is useless without. */
export class Lacking extends Error {}

/** A text; numbers and flags are spelled out, and what is no text is an empty one. */
export const asText: Read<string> = (sent) => {
  if (typeof sent === 'string') return sent;
  return typeof sent === 'number' || typeof sent === 'boolean' ? String(sent) : '';
};

/** A number, also from digits such as "1,250.00"; 0 for what is none. */
export const asNumber: Read<number> = (sent) => Number(asText(sent).replaceAll(',', '')) || 0;

/** A price in rupees. One that cannot be read must not be charged as nothing. */
export const asPrice: Read<number> = (sent) => {
  const rupees = asNumber(sent);
  if (!(rupees > 0)) throw new Lacking();
  return rupees;
};

/** Only true and "true" hold. */
export const asFlag: Read<boolean> = (sent) => asText(sent) === 'true';

/** An id that goes back to the server in a JSON body, and there must be of the type in which it came. */
export const asSent: Read<string | number> = (sent) =>
  typeof sent === 'number' ? sent : asText(sent);

/** The texts of a list, or one text by itself. */
export const asTexts: Read<readonly string[]> = (sent) => itemsOf(sent).map(asText).filter(Boolean);

/** What there is to choose from, by its key or place; it comes as a map, a list or one text. */
export const asChoices: Read<readonly { readonly id: string; readonly name: string }[]> = (sent) =>
  Object.entries(typeof sent === 'object' ? (sent ?? {}) : [sent])
    .map(([id, name]) => ({ id, name: asText(name) }))
    .filter(({ name }) => name);

export function recordOf<Table extends Fields>(fields: Table): Read<RecordOf<Table>> {
  const readers = Object.entries(fields);
  return (sent) => {
    const held = isRecord(sent) ? sent : {};
    const values = readers.map(([name, read]) => [name, read(held[name])]);
    return Object.fromEntries(values) as RecordOf<Table>;
  };
}

/** A record that also keeps the fields of which the app knows nothing, since it goes on as a whole. */
export function wholeRecord<Table extends Fields>(fields: Table): Read<RecordOf<Table> & Sent> {
  const read = recordOf(fields);
  return (sent) => ({ ...(isRecord(sent) ? sent : {}), ...read(sent) });
}

/** The records of a list, or one record by itself. */
export function listOf<Row>(row: Read<Row>): Read<readonly Row[]> {
  return (sent) => itemsOf(sent).filter(isRecord).map(row);
}

/** What stands under a name, or at a place of a list. */
export function fieldOf<Value>(name: string | number, read: Read<Value>): Read<Value> {
  return (sent) => read((Object(sent) as Sent)[name]);
}

/** What a text holds in JSON; undefined where that cannot be read. */
export const asJson: Read<unknown> = (sent) => {
  try {
    return JSON.parse(asText(sent));
  } catch {
    return undefined;
  }
};

/** What a reply is useless without. */
export function needed<Value>(read: Read<Value>): Read<Value> {
  return (sent) => {
    const value = read(sent);
    if (isNothing(sent) || isNothing(value)) throw new Lacking();
    return value;
  };
}

/** The value, or undefined where none was sent. */
export function optional<Value>(read: Read<Value>): Read<Value | undefined> {
  return (sent) => (isNothing(sent) ? undefined : read(sent));
}

export function isRecord(sent: unknown): sent is Sent {
  return typeof sent === 'object' && sent !== null && !Array.isArray(sent);
}

const isNothing = (value: unknown) => value === undefined || value === null || value === '';

/** Some servers write a list as an object with numbers for its keys. */
function itemsOf(sent: unknown): readonly unknown[] {
  if (Array.isArray(sent)) return sent;
  if (isNothing(sent)) return [];
  const isNumbered = isRecord(sent) && Object.keys(sent).every((key) => /^\d+$/.test(key));
  return isNumbered ? Object.values(sent) : [sent];
}

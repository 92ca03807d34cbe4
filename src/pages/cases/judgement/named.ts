import { isRecord, type Read } from '../../../providers/reading';

/** Reads a record by the app's own names; `names` tells what the server calls each of its fields. */
export function named<Value>(
  names: Readonly<Record<string, string>>,
  read: Read<Value>,
): Read<Value> {
  const fields = Object.entries(names);
  return (sent) => {
    const held = isRecord(sent) ? sent : {};
    return read(Object.fromEntries(fields.map(([own, name]) => [own, held[name]])));
  };
}

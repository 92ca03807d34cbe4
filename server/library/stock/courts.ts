export interface Court {
  readonly id: string;
  readonly name: string;
  readonly rank: 'supreme' | 'high' | 'tribunal';
  /** The State whose High Court it is, or the body that appears before it. */
  readonly state: string;
  readonly seats: readonly string[];
  /** The only matter that a tribunal hears. */
  readonly hears?: string;
}

const highCourts: readonly (readonly [state: string, ...seats: string[]])[] = [
  ['Aranpur', 'Aranpur'],
  ['Belmara', 'Belmara', 'Tolgaon'],
  ['Chandravel', 'Chandravel'],
  ['Devsar', 'Devsar', 'Kotmala'],
  ['Eklara', 'Eklara'],
  ['Girivanam', 'Girivanam', 'Sholapet'],
  ['Harnadi', 'Harnadi'],
  ['Indrakot', 'Indrakot'],
  ['Jaisagar', 'Jaisagar', 'Bhimtara'],
  ['Kavipuram', 'Kavipuram'],
  ['Lohitpur', 'Lohitpur', 'Amberi'],
  ['Malhargaon', 'Malhargaon'],
  ['Nandivaram', 'Nandivaram'],
  ['Omkarpet', 'Omkarpet'],
  ['Palasdih', 'Palasdih', 'Rongmati'],
  ['Ratnavel', 'Ratnavel'],
  ['Suryakhand', 'Suryakhand'],
  ['Tungavati', 'Tungavati', 'Mirajpet'],
  ['Udaymer', 'Udaymer'],
  ['Vasantgiri', 'Vasantgiri'],
];

const tribunals = [
  ['Ports', 'CUSTOMS & PORTS APPELLATE TRIBUNAL'],
  ['Consumer', 'National Consumer Commission'],
  ['Income tax', 'Income Tax Appellate Bench'],
  ['Land acquisition', 'Land Tribunal'],
] as const;

// Older registers write some names in capitals, newer ones do not.
const inCapitals = (state: string) => state.charCodeAt(0) % 3 !== 1;

export const courts: readonly Court[] = [
  { id: '1', name: 'SUPREME COURT', rank: 'supreme', state: 'Devsar', seats: ['Rajpeth'] },
  ...highCourts.map(([state, ...seats], index): Court => {
    const name = `High Court of ${state}`;
    return {
      id: String(index + 2),
      name: inCapitals(state) ? name.toUpperCase() : name,
      rank: 'high',
      state,
      seats,
    };
  }),
  ...tribunals.map(([hears, name], index): Court => ({
    id: String(index + 22),
    name,
    rank: 'tribunal',
    state: 'Belmara',
    seats: ['Rajpeth', 'Belmara'],
    hears,
  })),
];

/** A court's name as some forms show it and send it back. */
export const titleCased = ({ name }: Court): string =>
  name.replace(/\w\S*/g, (word) => word[0].toUpperCase() + word.slice(1).toLowerCase());

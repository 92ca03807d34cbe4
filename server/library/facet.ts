import { cases, type Case } from './cases';

export interface FacetValue {
  readonly key: string;
  readonly count: number;
}

/** The values that cases have of one kind, ready to be compared and counted. */
export class Facet {
  private readonly keys: string[] = [];
  private readonly numbers = new Map<string, number>();
  private readonly valuesOfCase: readonly (readonly number[])[];

  constructor(valuesOf: (found: Case) => readonly string[]) {
    this.valuesOfCase = cases.map((found) => [
      ...new Set(valuesOf(found).map((value) => this.numberOf(value))),
    ]);
  }

  /** Tells which cases have exactly this value. */
  having(value: string): (found: Case) => boolean {
    const number = this.numbers.get(value);
    return ({ index }) => number !== undefined && this.valuesOfCase[index].includes(number);
  }

  /** The values of these cases, the most frequent first. */
  count(found: readonly Case[]): FacetValue[] {
    const counts = new Uint32Array(this.keys.length);
    for (const { index } of found) for (const number of this.valuesOfCase[index]) counts[number]++;
    return this.keys
      .map((key, number) => ({ key, count: counts[number] }))
      .filter(({ count }) => count > 0)
      .sort((one, other) => other.count - one.count || (one.key < other.key ? -1 : 1));
  }

  private numberOf(key: string): number {
    const known = this.numbers.get(key);
    if (known !== undefined) return known;
    this.numbers.set(key, this.keys.length);
    return this.keys.push(key) - 1;
  }
}

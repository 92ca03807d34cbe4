/** A small repeatable source of chance: the same seed always gives the same library. */
export class Random {
  constructor(private state: number) {}

  /** A number from 0 up to, but not including, 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  /** A whole number between both ends, ends included. */
  between(least: number, most: number): number {
    return least + Math.floor(this.next() * (most - least + 1));
  }

  chance(likelihood: number): boolean {
    return this.next() < likelihood;
  }

  pick<T>(choices: readonly T[]): T {
    return choices[Math.floor(this.next() * choices.length)];
  }

  /** Several different choices, in the order in which they stand. */
  some<T>(choices: readonly T[], count: number): T[] {
    let wanted = Math.min(count, choices.length);
    return choices.filter((_, index) => {
      const taken = this.next() * (choices.length - index) < wanted;
      if (taken) wanted--;
      return taken;
    });
  }
}

import { signal, type WritableSignal } from '@angular/core';
import { Answer } from '../../providers/answer';
import { each, type Outcome, type Pair } from '../../providers/main-server';

/** A value that a list offers; further fields say how it reads or is sent where that is not its name. */
export type Option = { readonly id: string } & Readonly<Record<string, string>>;

export interface Asked {
  /** What is typed into the list's search box; nothing where the list narrows itself. */
  readonly typed: string;
  /** What is chosen in the lists that narrow this one. */
  readonly narrowing: readonly Pair[];
  /** What is chosen in the list that this one needs. */
  readonly needed: string;
}

/** One list of a search form: how it reads, what narrows it, what it offers and how a choice is sent. */
export interface Pick {
  readonly label: string;
  readonly placeholder?: string;
  readonly multiple?: true;
  /** The fields of an option that are shown and sent, "name" unless told otherwise. */
  readonly shows?: string;
  readonly sends?: string;
  /** The key of a request under which a choice travels. */
  readonly key: string;
  /** The name under which the result list is given the choice. */
  readonly handedOn?: string;
  /** The lists that narrow this one; all others unless told otherwise. */
  readonly narrowedBy?: readonly string[];
  /** The list that needs a choice before this one has anything to offer. */
  readonly needs?: string;
  /** Whether another choice there takes this one's away. */
  readonly isPart?: true;
  /** The choices there that leave nothing to choose here. */
  readonly without?: readonly string[];
  /** Whether the list is then not even shown. */
  readonly hides?: true;
  /** Whether the answer is narrowed by what is typed; else the list narrows itself. */
  readonly asks?: true;
  /** What a list without options says. */
  readonly nothing?: string;
  /** Absent where a value is typed or ticked: it then only takes part in the search. */
  readonly ask?: (asked: Asked) => Promise<Outcome<readonly Option[]>>;
}

interface Field {
  readonly chosen: WritableSignal<readonly Option[]>;
  readonly options: Answer<readonly Option[]>;
  typed: string;
}

/**
 * The lists of a search form and what is chosen in them. A cascade is data: each list says what
 * narrows it. What a list offers holds until another choice; it is asked for whenever the list opens.
 */
export class PickForm<Name extends string = string> {
  readonly names: readonly string[];
  private readonly fields: Readonly<Record<string, Field>>;

  constructor(readonly table: Readonly<Record<Name, Pick>>) {
    this.names = Object.keys(table);
    this.fields = Object.fromEntries(
      this.names.map((name) => [
        name,
        { chosen: signal([]), options: new Answer(() => this.ask(name)), typed: '' },
      ]),
    );
  }

  pick(name: string): Pick {
    return (this.table as Readonly<Record<string, Pick>>)[name];
  }

  options(name: Name): Answer<readonly Option[]> {
    return this.fields[name].options;
  }

  chosen(name: Name): readonly Option[] {
    return this.fields[name].chosen();
  }

  search(name: Name, typed = ''): void {
    const { options } = this.fields[name];
    const { asks } = this.pick(name);
    // A list that narrows itself holds all that typing can find.
    if (typed && !asks && options.reply() && !options.failure()) return;
    this.fields[name].typed = asks ? typed : '';
    void options.load();
  }

  choose(name: Name, options: readonly Option[]): void {
    const sent = JSON.stringify(this.sent(name));
    this.fields[name].chosen.set(options);
    // The same choice made again takes nothing away.
    if (JSON.stringify(this.sent(name)) === sent) return;
    for (const other of this.names) {
      const { needs, isPart } = this.pick(other);
      if ((needs === name && isPart) || !this.isOffered(other)) this.fields[other].chosen.set([]);
    }
    this.forget();
  }

  clear(): void {
    for (const name of this.names) this.fields[name].chosen.set([]);
    this.forget();
  }

  /** Drops what the lists offer, and answers under way, when something else that narrows them changes. */
  forget(): void {
    for (const name of this.names) this.fields[name].options.clear();
  }

  isShown(name: string): boolean {
    return !this.pick(name).hides || this.isOffered(name);
  }

  /** Whether there can be anything to choose beside the other choices. */
  isOffered(name: string): boolean {
    const { needs, without = [] } = this.pick(name);
    return !needs || !without.includes(this.sent(needs)[0]);
  }

  /** The values chosen in a list, as they are sent. */
  sent(name: string): readonly string[] {
    const { sends = 'name' } = this.pick(name);
    return this.fields[name].chosen().map((option) => option[sends]);
  }

  /** The one value chosen in a list, or the empty text. */
  value(name: Name): string {
    return this.sent(name)[0] ?? '';
  }

  /** Each choice as a result list is given it: its values, joined by the key under which they travel. */
  handedOn(): Readonly<Record<string, string>> {
    const records = this.names.map((name) => {
      const { key, handedOn } = this.pick(name);
      return handedOn ? { [handedOn]: joinedBy(key, this.sent(name)) } : {};
    });
    return Object.assign({}, ...records) as Readonly<Record<string, string>>;
  }

  private async ask(name: string): Promise<Outcome<readonly Option[]>> {
    const list = this.pick(name);
    const { needs, narrowedBy = this.others(name) } = list;
    const needed = needs ? this.sent(needs)[0] : '';
    if (!list.ask || needed === undefined || !this.isOffered(name)) {
      return { ok: true, reply: [] };
    }
    const narrowing = narrowedBy.flatMap((other) => each(this.pick(other).key, this.sent(other)));
    return list.ask({ typed: this.fields[name].typed, narrowing, needed });
  }

  /** A list's own parts go with its choice, so they do not narrow it. */
  private others(name: string): readonly string[] {
    return this.names.filter((other) => other !== name && this.pick(other).needs !== name);
  }
}

export const joinedBy = (key: string, values: readonly string[]): string => values.join(`&${key}=`);

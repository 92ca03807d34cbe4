import { signal, type WritableSignal } from '@angular/core';
import { Answer } from '../../providers/answer';
import { each, type Outcome, type Pair } from '../../providers/main-server';

/** A value that a list offers: its id, and the name that is shown. */
export interface Option {
  readonly id: string;
  readonly name: string;
}

/** One list of a search form: how it reads, what it offers and how a choice is sent. */
export interface Pick<Name extends string = string> {
  readonly label: string;
  readonly placeholder: string;
  readonly multiple?: true;
  /** The key of the request under which a choice travels. */
  readonly key: string;
  /** What is sent for an option; its name unless told otherwise. */
  sent?(option: Option): string;
  /** The list whose change takes this one's choice away. */
  readonly of?: Name;
  /** Asks for the options that match what is typed; nothing when there is nothing to ask yet. */
  ask(form: PickForm<Name>, typed: string): Promise<Outcome<readonly Option[]>> | undefined;
}

interface Field {
  readonly chosen: WritableSignal<readonly Option[]>;
  readonly options: Answer<readonly Option[]>;
  typed: string;
}

const NOTHING: Outcome<readonly Option[]> = { ok: true, reply: [] };

/**
 * The lists of a search form and what is chosen in them. A cascade is data: each list names what
 * narrows it, and is asked for anew whenever it opens.
 */
export class PickForm<Name extends string> {
  readonly names: readonly Name[];
  private readonly fields: Readonly<Record<Name, Field>>;

  constructor(readonly table: Readonly<Record<Name, Pick<Name>>>) {
    this.names = Object.keys(table) as Name[];
    this.fields = Object.fromEntries(
      this.names.map((name) => {
        const options = new Answer(async () => table[name].ask(this, field.typed) ?? NOTHING);
        const field: Field = { chosen: signal([]), options, typed: '' };
        return [name, field];
      }),
    ) as Record<Name, Field>;
  }

  options(name: Name): Answer<readonly Option[]> {
    return this.fields[name].options;
  }

  chosen(name: Name): readonly Option[] {
    return this.fields[name].chosen();
  }

  search(name: Name, typed = ''): void {
    this.fields[name].typed = typed;
    void this.fields[name].options.load();
  }

  choose(name: Name, options: readonly Option[]): void {
    this.fields[name].chosen.set(options);
    for (const other of this.names) {
      if (this.table[other].of === name) this.choose(other, []);
    }
  }

  clear(): void {
    for (const name of this.names) this.fields[name].chosen.set([]);
  }

  /** The values chosen in a list, as they are sent. */
  sent(name: Name): readonly string[] {
    const { sent = ({ name }: Option) => name } = this.table[name];
    return this.chosen(name).map(sent);
  }

  /** The choices of these lists as pairs of a request. */
  pairs(...names: readonly Name[]): readonly Pair[] {
    return names.flatMap((name) => each(this.table[name].key, this.sent(name)));
  }
}

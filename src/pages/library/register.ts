import { inject, Injectable } from '@angular/core';
import type { Draft } from '../../providers/draft';
import { MainServer, mapped, type Call, type Outcome } from '../../providers/main-server';
import { Notices } from '../../providers/notices';
import { asText, listOf, recordOf, type Reading } from '../../providers/reading';
import { REGISTER } from './cabinet';

const entryCase = recordOf({ id: asText, citation: asText, updatedate: asText, notes: asText });
export type EntryCase = Reading<typeof entryCase>;

const entry = recordOf({
  id: asText,
  title: asText,
  description: asText,
  cases: listOf(entryCase),
});

/** One entry of the law register, as the server had it at `asOf`. */
export interface Entry extends Reading<typeof entry> {
  readonly asOf: number;
}

interface Saving {
  /** The entry to which the texts belong. */
  readonly id: string;
  /** Tells the drafts what the entry holds now; answers false when there is nothing to save to. */
  readonly look: (entry: Entry) => boolean;
  readonly send: (texts: readonly string[], call: Call) => Promise<Outcome<unknown>>;
}

/** What the reader writes in the law register. */
@Injectable({ providedIn: 'root' })
export class Register {
  private readonly server = inject(MainServer);
  private readonly notices = inject(Notices);

  async entry(id: string, call?: Call): Promise<Outcome<Entry>> {
    const asOf = performance.now();
    const outcome = await this.server.get(REGISTER.cases, {
      ...call,
      query: [['id', id]],
      read: entry,
    });
    return mapped(outcome, (reply) => ({ ...reply, asOf }));
  }

  /** Answers whether the texts are saved; if not, the user has been told why. */
  async save(
    [first, ...others]: readonly [Draft, ...Draft[]],
    { id, look, send }: Saving,
  ): Promise<boolean> {
    const endWait = this.notices.presentLoading();
    const way = {
      look: async () => {
        const outcome = await this.entry(id, { notices: {} });
        return outcome.ok && look(outcome.reply);
      },
      send: async (texts: readonly string[]) =>
        (await send(texts, { success: 'SUCCESS', notices: {} })).ok,
    };
    const saved = await first.save(way, ...others);
    endWait();
    if (saved === 'newer') this.notices.presentToast(NEWER);
    return saved === 'saved';
  }
}

const NEWER = 'Not saved yet: there is a newer text from another device. Choose which one to keep.';

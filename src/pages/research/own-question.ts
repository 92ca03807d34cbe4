import { computed } from '@angular/core';
import { draftOf } from '../../providers/draft';
import { asJson } from '../../providers/reading';
import type { EnteredInfo } from './clr-info-modal/entered-info';
import type { Choice } from './research-desk';

export interface ActRow {
  /** One act at most. */
  readonly act: readonly Choice[];
  readonly section: string;
}

/** What goes with a question beside its text. */
interface Parts {
  readonly acts: readonly ActRow[];
  readonly jurisdiction: readonly Choice[];
  /** What stands on the details page; it is sent as it stands there. */
  readonly info?: EnteredInfo;
}

export const EMPTY_ROW: ActRow = { act: [], section: '' };
const NO_PARTS: Parts = { acts: [EMPTY_ROW], jurisdiction: [] };

/** The question that the user is writing; like its text, all that belongs to it is kept until it is sent. */
export class OwnQuestion {
  readonly query = draftOf('question');
  private readonly rest = draftOf('parts of question');

  readonly hasParts = computed(() => this.rest.text() !== '');
  readonly parts = computed((): Parts => {
    return (asJson(this.rest.text()) as Parts | undefined) ?? NO_PARTS;
  });

  change(parts: Partial<Parts>): void {
    this.rest.control.setValue(JSON.stringify({ ...this.parts(), ...parts }));
  }

  /**
   * Notes that it is on its way. The function handed out takes the answer: whether the desk has it now.
   * Changed since it was sent, the question stays.
   */
  sending(): (isTaken: boolean) => void {
    const drafts = [this.query, this.rest];
    const texts = drafts.map(({ text }) => text());
    this.query.sending(texts[0]);
    return (isTaken) => {
      this.query.refused(texts[0]);
      if (!isTaken || drafts.some(({ text }, index) => text() !== texts[index])) return;
      drafts.forEach((draft, index) => draft.sent(texts[index]));
    };
  }
}

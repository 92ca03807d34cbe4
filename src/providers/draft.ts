import { computed, inject, Injectable, signal } from '@angular/core';
import type { ValidatorFn } from '@angular/forms';
import { Entitlement } from './entitlement';
import { KEPT, LocalStore } from './local-store';
import { Notices } from './notices';
import { asJson, isRecord } from './reading';
import { Session } from './session';
import { Stretches } from './stretches';
import { textControl } from './validators';

/** What the phone keeps of a draft. */
interface Kept {
  readonly text: string;
  /** The saved text from which the writer set out. */
  readonly base: string;
  /** Texts that were sent, but the answer never came: the server may have them, now or later. */
  readonly unanswered: readonly string[];
}

const NOTHING: Kept = { text: '', base: '', unanswered: [] };

/** How texts that belong together are saved. */
export interface Way {
  /** Tells the drafts what the server has now, by `savedIs`; answers false when that cannot be known. */
  look(): Promise<boolean>;
  /** Answers whether the server has taken the texts. */
  send(texts: readonly string[]): Promise<boolean>;
}

export type Saved =
  | 'saved'
  /** Nothing was sent, since the server has a text that the writer has not seen: see `newer`. */
  | 'newer'
  | 'failed'
  /** A later save is on its way and tells how it went. */
  | 'overtaken';

/**
 * A text of the user's own. It outlives the page, the app and the session until the server has it.
 * However often a page is opened, there is one draft of a name, so no late answer finds an old one.
 */
export class Draft {
  readonly control = textControl();
  readonly text = signal('');
  readonly isUnsaved = computed(() => this.text() !== this.base());
  readonly isSaving = signal(false);
  /** What another device has saved meanwhile, until the writer has chosen. */
  readonly newer = signal<string | undefined>(undefined);
  readonly stretches = new Stretches();

  private readonly base = signal('');
  private unanswered: readonly string[];
  /** When the last save was answered; what was asked for earlier is out of date. */
  private savedAt = 0;
  private turn = 0;
  private lastSave: Promise<unknown> = Promise.resolve();

  constructor(
    kept: Kept,
    private readonly keep: (kept: Kept | undefined) => void,
    private readonly session: Pick<Session, 'token'>,
  ) {
    this.unanswered = kept.unanswered;
    this.base.set(kept.base);
    this.show(kept.text);
    if (this.isUnsaved()) this.stretches.written(kept.base, kept.text);
    this.control.valueChanges.subscribe((text) => {
      if (text === this.text()) return;
      this.stretches.written(this.text(), text);
      this.text.set(text);
      this.store();
    });
  }

  undo(): void {
    this.show(this.stretches.undo(this.text()));
  }

  redo(): void {
    this.show(this.stretches.redo(this.text()));
  }

  /**
   * Tells what the server has, or had at `asOf`. It shows unless something else was written; a text
   * that is new to a writer who has written on stands beside the own one.
   */
  savedIs(saved: string, asOf = performance.now()): void {
    if (asOf < this.savedAt) return;
    if (this.isNews(saved)) return this.newer.set(saved);
    const hasWritten = this.isUnsaved();
    this.unanswered = this.unanswered.filter((text) => text !== saved);
    this.setBase(saved);
    if (hasWritten || saved === this.text()) return;
    this.stretches.clear();
    this.show(saved);
  }

  /** Goes on with the own text, which may now replace the newer one. */
  keepOwn(): void {
    this.setBase(this.newer() ?? this.base());
  }

  takeNewer(): void {
    const newer = this.newer();
    if (newer === undefined) return;
    this.setBase(newer);
    this.control.setValue(newer);
  }

  /**
   * Saves this text, and the others that go with it, as they are now. Saves run in the order in which
   * they were asked for, whatever became of the page, and never over a text that the writer has not seen.
   * One that waits until its session has ended is not sent: it would go to whoever is signed in by then.
   */
  async save(way: Way, ...others: readonly Draft[]): Promise<Saved> {
    const all = [this, ...others];
    // What was not touched may be newer on the server, and goes back as it is there.
    const written = all.map((draft) => (draft.isUnsaved() ? draft.text() : undefined));
    const turn = ++this.turn;
    const isLast = () => turn === this.turn;
    const { token } = this.session;
    const save = this.lastSave.then(() => {
      if (!isLast()) return 'overtaken';
      return token === this.session.token ? saveAll(all, written, way) : 'failed';
    });
    this.lastSave = save;
    for (const { isSaving } of all) isSaving.set(true);
    const saved = await save;
    if (!isLast()) return 'overtaken';
    for (const { isSaving } of all) isSaving.set(false);
    return saved;
  }

  /**
   * Does what sends a text that is given up once it has arrived. Whatever becomes of the page, nobody
   * sends it a second time meanwhile: then it answers nothing.
   */
  async once<Result>(send: () => Promise<Result>): Promise<Result | undefined> {
    if (this.isSaving()) return undefined;
    this.isSaving.set(true);
    try {
      return await send();
    } finally {
      this.isSaving.set(false);
    }
  }

  /** Whether this very text was sent before, and nobody knows whether it has arrived. */
  get mayHaveArrived(): boolean {
    return this.unanswered.includes(this.text());
  }

  /** Notes that the text is on its way; the answer may never come. */
  sending(text: string): void {
    this.unanswered = [...this.unanswered.filter((other) => other !== text), text];
    this.store();
  }

  answered(text: string): void {
    this.savedAt = performance.now();
    this.refused(text);
    this.setBase(text);
  }

  /** Whoever has answered does not have the text. */
  refused(text: string): void {
    this.unanswered = this.unanswered.filter((other) => other !== text);
    this.store();
  }

  /** Gives up what is not saved. */
  drop(): void {
    this.unanswered = [];
    this.show(this.base());
  }

  /** Begins the next text, unless one has been begun already. Earlier wordings are of no use any more. */
  sent(text: string): void {
    this.unanswered = [];
    this.store();
    if (this.text() !== text) return;
    this.text.set('');
    this.control.reset();
    this.stretches.clear();
    this.store();
  }

  /** Whether the writer has still to choose between this text and the own one. */
  private isNews(saved: string): boolean {
    const wasSent = this.unanswered.includes(saved);
    // A text that was taken back has landed after all, or another device has written the same.
    if (!this.isUnsaved()) return wasSent && !alike(this.text(), saved);
    return !wasSent && ![this.base(), this.text()].some((text) => alike(text, saved));
  }

  private setBase(saved: string): void {
    this.newer.set(undefined);
    this.base.set(saved);
    this.store();
  }

  private show(text: string): void {
    this.text.set(text);
    this.control.setValue(text);
    this.store();
  }

  private store(): void {
    const { unanswered } = this;
    const isSettled = !this.isUnsaved() && !unanswered.length;
    this.keep(isSettled ? undefined : { text: this.text(), base: this.base(), unanswered });
  }
}

async function saveAll(
  drafts: readonly Draft[],
  written: readonly (string | undefined)[],
  way: Way,
): Promise<Saved> {
  if (!(await way.look())) return 'failed';
  if (drafts.some(({ newer }) => newer() !== undefined)) return 'newer';
  const texts = drafts.map((draft, index) => written[index] ?? draft.text());
  drafts.forEach((draft, index) => draft.sending(texts[index]));
  if (!(await way.send(texts))) return 'failed';
  drafts.forEach((draft, index) => draft.answered(texts[index]));
  return 'saved';
}

/** A server may change the blanks and line ends of what it keeps. */
export function alike(one: string, other: string): boolean {
  const words = (text: string) => text.replace(/\s+/g, ' ').trim();
  return words(one) === words(other);
}

/** All drafts that have been opened since the app started, by their keys in the store. */
@Injectable({ providedIn: 'root' })
export class Drafts {
  private readonly store = inject(LocalStore);
  private readonly notices = inject(Notices);
  private readonly opened = new Map<string, Draft>();
  private readonly entitlement = inject(Entitlement);
  private readonly session = inject(Session);
  private isFull = false;

  open(name: string): Draft {
    const key = `${KEPT}draft ${this.entitlement.email} ${name}`;
    const draft =
      this.opened.get(key) ??
      new Draft(this.read(key), (kept) => this.write(key, kept), this.session);
    this.opened.set(key, draft);
    return draft;
  }

  /** Gives up what the signed-in user has not saved in the drafts whose names end so. */
  drop(ending: string): void {
    const start = `${KEPT}draft ${this.entitlement.email} `;
    const kept = this.store.keys(start).map((key) => key.slice(start.length));
    for (const name of kept.filter((one) => one.endsWith(ending))) this.open(name).drop();
  }

  private read(key: string): Kept {
    const stored = this.store.get(key);
    if (stored === null) return NOTHING;
    const kept = asJson(stored);
    // Earlier releases kept the text alone.
    return isRecord(kept) ? (kept as unknown as Kept) : { ...NOTHING, text: stored };
  }

  private write(key: string, kept: Kept | undefined): void {
    if (!kept) return this.store.remove(key);
    const text = JSON.stringify(kept);
    this.store.set(key, text);
    const wasFull = this.isFull;
    this.isFull = this.store.get(key) !== text;
    if (this.isFull && !wasFull) this.notices.presentLastingToast(FULL, 'OK');
  }
}

const FULL =
  'The storage of this phone is full. What you write is not kept here: save or send it before you leave the app.';

/** The signed-in user's draft of that name, for the page being created. */
export function draftOf(name: string, ...validators: readonly ValidatorFn[]): Draft {
  const draft = inject(Drafts).open(name);
  draft.control.setValidators([...validators]);
  draft.control.updateValueAndValidity();
  draft.control.markAsUntouched();
  return draft;
}

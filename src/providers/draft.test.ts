/*
 * Plays a writer, a server and restarts of the app against the real drafts. Each step opens the
 * draft anew, as a page would, and gets the same one until `restart` discards the opened drafts;
 * local storage outlives that. Saves ask `look` first and then hang in `server.waiting` until the
 * test answers them, so slow, lost and late answers can be staged in a fixed order.
 */
import { TestBed } from '@angular/core/testing';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { draftOf, type Draft } from './draft';
import { Notices } from './notices';
import { Session } from './session';

/**
 * The key of a draft holds the user's email, so another address here means another writer with
 * drafts of their own.
 */
const readAs = (email: string) => localStorage.setItem('user_details', JSON.stringify({ email }));
const open = (): Draft => TestBed.runInInjectionContext(() => draftOf('note'));
const write = (text: string) => open().control.setValue(text);

const told = vi.fn();
/**
 * One object for all drafts; changing its token stands for a new sign-in.
 */
const session = { token: '' };

/**
 * The overrides go with the old module, so they have to be set again each time.
 */
function restart(): void {
  TestBed.resetTestingModule();
  TestBed.overrideProvider(Notices, { useValue: { presentLastingToast: told } });
  TestBed.overrideProvider(Session, { useValue: session });
}

/** What the server has; the test lets it answer each request. */
const server = {
  text: 'Old.',
  waiting: [] as ((isAnswered: boolean) => void)[],
  // Answers the oldest request, and waits for one first, since a save reaches `send` only after
  // some asynchronous steps.
  async answer(isAnswered = true) {
    await vi.waitFor(() => expect(server.waiting).not.toHaveLength(0));
    server.waiting.shift()!(isAnswered);
  },
};

const save = () =>
  open().save({
    look: async () => {
      open().savedIs(server.text);
      return true;
    },
    send: async ([text]) => {
      const isAnswered = await new Promise<boolean>((answer) => server.waiting.push(answer));
      // The text lands even when the answer is false. That is how a lost answer looks: the server
      // has the text, but the draft does not know it.
      server.text = text;
      return isAnswered;
    },
  });

beforeEach(() => {
  localStorage.clear();
  readAs('one@example.com');
  server.text = 'Old.';
  server.waiting = [];
  session.token = 'first';
  restart();
  told.mockClear();
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('keeps what was written until it is saved, for its writer alone', () => {
  open().savedIs('Old.');
  write('Written.');
  readAs('other@example.com');
  open().savedIs('Old.');
  expect(open().text()).toBe('Old.');
  readAs('one@example.com');

  restart();
  open().savedIs('Old.');
  expect(open().control.value).toBe('Written.');
  expect(open().isUnsaved()).toBe(true);
  // Text and base are now the same and nothing is unanswered, so the stored entry is removed.
  // After the restart the draft starts empty and takes what the server has.
  open().savedIs('Written.');
  expect(open().isUnsaved()).toBe(false);
  restart();
  open().savedIs('Saved later.');
  expect(open().text()).toBe('Saved later.');
});

it('shows a newer text beside what was written, and saves over it only when told to', async () => {
  open().savedIs('Old.');
  write('Mine.');
  server.text = 'Theirs.';
  // No answer is needed here: the look finds "Theirs." and the save stops before it sends.
  expect(await save()).toBe('newer');
  expect(open().text()).toBe('Mine.');
  expect(open().newer()).toBe('Theirs.');

  open().takeNewer();
  expect(open().text()).toBe('Theirs.');
  expect(open().isUnsaved()).toBe(false);
  // Brings back "Mine.", while "Theirs." remains the base. The writer has seen that text, so the
  // next save may replace it.
  open().undo();
  const saved = save();
  await server.answer();
  expect(await saved).toBe('saved');
  expect(server.text).toBe('Mine.');
});

describe('while a save is slow', () => {
  it('sends the last text last, and leaves out what a later save replaces', async () => {
    open().savedIs('Old.');
    const saves = ['One.', 'Two.', 'Three.'].map(async (text, index) => {
      // The later saves start only once the first one is with the server. "Two." is then still
      // queued when "Three." is asked for and is never sent, which is why two answers are enough
      // for three saves.
      if (index) await vi.waitFor(() => expect(server.waiting).toHaveLength(1));
      write(text);
      return save();
    });
    await vi.waitFor(() => expect(open().text()).toBe('Three.'));
    await server.answer();
    await server.answer();
    expect(await Promise.all(saves)).toEqual(['overtaken', 'overtaken', 'saved']);
    expect(server.text).toBe('Three.');
    expect(server.waiting).toEqual([]);
  });

  it('sends nothing that waited until another session', async () => {
    open().savedIs('Old.');
    write('One.');
    const first = save();
    await vi.waitFor(() => expect(server.waiting).toHaveLength(1));
    write('Two.');
    const second = save();
    // The second save noted the token "first" when it was asked for. When its turn comes the token
    // differs, so it fails without sending.
    session.token = 'second';
    await server.answer(false);
    expect(await Promise.all([first, second])).toEqual(['overtaken', 'failed']);
    expect(server.waiting).toEqual([]);
    expect(open().isSaving()).toBe(false);
    expect(open().text()).toBe('Two.');
  });

  it('keeps what is written meanwhile, and is not misled by what was asked for before', async () => {
    open().savedIs('Old.');
    const asked = performance.now();
    write('Sent.');
    const saved = save();
    await vi.waitFor(() => expect(server.waiting).toHaveLength(1));
    write('Sent, and more.');
    await server.answer();
    await saved;
    // This answer was asked for before the save was answered, so it is ignored; otherwise "Old."
    // would pass for news from another device.
    open().savedIs('Old.', asked);
    expect(open().newer()).toBeUndefined();
    restart();
    open().savedIs('Sent.');
    expect(open().text()).toBe('Sent, and more.');
  });
});

it('knows its own text again whose answer was lost, also when that lands late', async () => {
  open().savedIs('Old.');
  write('First.');
  const lost = save();
  await server.answer(false);
  expect(await lost).toBe('failed');
  restart();
  write('First, and second.');
  // The server holds "First.", which is neither the base nor the present text. Only the stored
  // list of unanswered texts, read back after the restart, keeps it from counting as news.
  const saved = save();
  await server.answer();
  expect(await saved).toBe('saved');

  write('Third.');
  const unheard = save();
  await server.answer(false);
  await unheard;
  // Puts the server back to the last confirmed text, as if "Third." were still on its way.
  server.text = 'First, and second.';
  write('Fourth.');
  const last = save();
  await server.answer();
  await last;
  restart();
  // "Third." lands after "Fourth." was saved. Though nothing is unsaved, it is offered as newer
  // instead of silently replacing the later text.
  open().savedIs('Third.');
  expect(open().text()).toBe('Fourth.');
  expect(open().newer()).toBe('Third.');
});

it('asks before a text that was taken back replaces the same from another device', async () => {
  open().savedIs('Old.');
  write('New.');
  const refused = save();
  await server.answer(false);
  await refused;
  // Back at the base, the draft has nothing unsaved, yet "New." is still noted as unanswered.
  // Finding it on the server therefore asks the writer.
  write('Old.');
  server.text = 'New.';
  expect(await save()).toBe('newer');
  open().takeNewer();
  open().savedIs('New.');
  expect(open().isUnsaved()).toBe(false);
});

it('takes back one stretch after the other, and brings it back until something is written', () => {
  vi.useFakeTimers();
  open().savedIs('Old.');
  for (const text of ['Old.A', 'Old.Ab', 'Old.Abc']) write(text);
  vi.advanceTimersByTime(2000);
  // The pause and the change from typing to deleting each begin a new stretch, so there are three
  // to take back: the deletion, "de" and "Abc".
  for (const text of ['Old.Abcd', 'Old.Abcde', 'Old.Abcd', 'Old.Abc']) write(text);
  const texts = [1, 2, 3].map(() => {
    open().undo();
    return open().text();
  });
  expect(texts).toEqual(['Old.Abcde', 'Old.Abc', 'Old.']);
  open().redo();
  open().redo();
  expect(open().text()).toBe('Old.Abcde');
  write('Old.Abcde!');
  expect(open().stretches.canRedo()).toBe(false);
});

it('says that a text is not kept once the phone is full', () => {
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  write('A');
  write('AB');
  // Both writes fail, but only the change from not full to full is told.
  expect(told).toHaveBeenCalledTimes(1);
});

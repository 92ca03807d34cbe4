/*
 * Drives a PagedList with blocks of 2 rows against a source whose promises the tests resolve by
 * hand, so answers can come late or out of order. Requests land in `asked` in the order they were
 * made, and a test answers one by its index there.
 */
import { TestBed } from '@angular/core/testing';
import type { Outcome } from './main-server';
import { PagedList, type Block } from './paged-list';

describe('a paged list', () => {
  let asked: { offset: number; answer: (outcome: Outcome<Block<number>>) => void }[];
  let list: PagedList<number>;

  beforeEach(() => {
    asked = [];
    list = TestBed.runInInjectionContext(
      () =>
        new PagedList<number>((offset) => new Promise((answer) => asked.push({ offset, answer })), {
          size: 2,
        }),
    );
  });

  const offsets = () => asked.map(({ offset }) => offset);

  // The list's continuation is queued before this wait, so its signals are up to date when the
  // wait ends.
  async function answer(request: number, rows: number[], total = 3): Promise<void> {
    asked[request].answer({ ok: true, reply: { rows, total } });
    await Promise.resolve();
  }

  it('rests once it has all rows, until it is restarted', async () => {
    list.restart();
    await answer(0, [1, 2]);
    expect(list.canScroll()).toBe(true);
    void list.load();
    await answer(1, [3]);
    expect(list.rows()).toEqual([1, 2, 3]);
    // Two blocks of 2 reach 4, past the total of 3; after one block, 2 was still below it.
    expect(list.canScroll()).toBe(false);

    list.restart();
    await answer(2, [1, 2]);
    expect(offsets()).toEqual([0, 2, 0]);
    expect(list.canScroll()).toBe(true);
  });

  it('drops the late answer of an earlier search, and frees whoever waits for it', async () => {
    const done = vi.fn();
    list.restart();
    await answer(0, [1, 2]);
    void list.load(done);
    list.restart();
    expect(done).toHaveBeenCalledOnce();
    await answer(2, [7], 1);
    // Request 1 belongs to the run that the restart ended, so its row is dropped.
    await answer(1, [3]);
    expect(list.rows()).toEqual([7]);
    expect(list.total()).toBe(1);
  });

  it('tells how many there are also where the server sends none of them', async () => {
    list.restart();
    const failure = { kind: 'code', code: 'err_too_many' } as const;
    asked[0].answer({ ok: false, failure, reply: { rows: [], total: 7000 } });
    await Promise.resolve();
    // A failure leaves the count of loaded blocks at 0, which rules out scrolling whatever the
    // total.
    expect([list.total(), list.canScroll()]).toEqual([7000, false]);
  });

  it('asks again for a block that failed, and never twice at a time', async () => {
    const done = vi.fn();
    list.restart();
    await answer(0, [1, 2]);
    void list.load(done);
    // This call just queues its callback behind the request under way.
    void list.load(done);
    asked[1].answer({ ok: false, failure: { kind: 'offline' } });
    await Promise.resolve();
    expect(done).toHaveBeenCalledTimes(2);
    expect(list.failure()?.kind).toBe('offline');
    expect(list.rows()).toEqual([1, 2]);

    void list.load();
    await answer(2, [3]);
    expect(offsets()).toEqual([0, 2, 2]);
    expect(list.rows()).toEqual([1, 2, 3]);
    expect(list.failure()).toBeUndefined();
  });
});

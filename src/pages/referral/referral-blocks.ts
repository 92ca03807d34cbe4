/*
 * Builds a loader that fetches one block of a user list, starting at a given offset.
 */
import { inject } from '@angular/core';
import { MainServer, type Outcome, type Pair } from '../../providers/main-server';
import { blockOf, type Block } from '../../providers/paged-list';
import type { Read } from '../../providers/reading';

/** Asks for a list of the referral programme block by block; "no records" is its end. */
export function referralBlocks<Row>(
  path: string,
  size: number,
  row: Read<Row>,
): (offset: number, ...filter: readonly Pair[]) => Promise<Outcome<Block<Row>>> {
  // `inject` needs an injection context, so call this from a field initialiser or constructor; the
  // returned function can run later.
  const server = inject(MainServer);
  const read = blockOf('userList', row);
  return async (offset, ...filter) => {
    const outcome = await server.get(path, {
      success: 'SUCCESS',
      read,
      query: [...filter, ['limit', size], ['offset', offset]],
    });
    // With offset 20 and no records the total becomes 20, so nothing lies beyond the rows already
    // fetched.
    if (!outcome.ok && outcome.failure.code === 'NO_RECORDS') {
      return { ok: true, reply: { rows: [], total: offset } };
    }
    return outcome;
  };
}

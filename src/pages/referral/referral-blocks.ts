import { inject } from '@angular/core';
import { MainServer, mapped, type Outcome, type Pair } from '../../providers/main-server';
import type { Block } from '../../providers/paged-list';

interface BlockReply<Row> {
  readonly count: number;
  readonly userList: readonly Row[];
}

/** Asks for a list of the referral programme block by block; "no records" is its end. */
export function referralBlocks<Row>(
  path: string,
  size: number,
): (offset: number, ...filter: readonly Pair[]) => Promise<Outcome<Block<Row>>> {
  const server = inject(MainServer);
  return async (offset, ...filter) => {
    const outcome = await server.get<BlockReply<Row>>(path, {
      success: 'SUCCESS',
      needs: ['count', 'userList'],
      query: [...filter, ['limit', size], ['offset', offset]],
    });
    if (!outcome.ok && outcome.failure.code === 'NO_RECORDS') {
      return { ok: true, reply: { rows: [], total: offset } };
    }
    return mapped(outcome, ({ count, userList }) => ({ rows: userList, total: count }));
  };
}

import { beforeEach, expect, it } from 'vitest';
import { resetAll } from '../routes';
import { answerNow } from '../staff';
import { account, ask } from '../testing';

beforeEach(resetAll);

interface Reply {
  readonly Acts: string;
  readonly error: string;
  readonly userOutBoxVos: readonly { readonly qid: number | string; readonly query: string }[];
  readonly questionAnswer: string | null;
}

const send = (name: string, fields: object, who = 'trial') => {
  const body = JSON.stringify({ email: `${who}@example.com`, userType: 'mobile', ...fields });
  return ask<Reply>(`POST opi/clrResource/${name}`, body, account(who));
};
const questions = async (who?: string) => (await send('getAllClrQry', {}, who)).userOutBoxVos;

it('keeps the questions of an account in order and answers them after a while', async () => {
  const { Acts } = await ask<Reply>('GET opi/clrResource/getClrActs', { actname: 'penal code' });
  const [{ act }] = JSON.parse(Acts) as { act: string }[];
  const first = { query: 'What is theft?', actVos: [{ act, section: '' }], courts: '' };
  expect((await send('getClrQry', first)).error).toBe('SUCCESS');
  expect((await send('getClrQry', { query: ' ' })).error).toBe('SUCCESS');
  expect((await send('getClrQry', { query: '' })).error).not.toBe('SUCCESS');

  const sent = await questions();
  expect(sent.map(({ query }) => query)).toEqual(['What is theft?', ' ']);
  const answer = async () => (await send('getClrQryAns', { qid: sent[0].qid })).questionAnswer;
  expect(await answer()).toBeNull();
  answerNow();
  expect(await answer()).toMatch(/^The latest case on this is \S/);
});

it('gives each sample its answer under the very id it was listed with', async () => {
  const [old, newer] = await questions('reader');
  const answer = async (qid: unknown) =>
    (await send('getClrQryAns', { qid }, 'reader')).questionAnswer;
  expect(await answer(old.qid)).toContain('<i>');
  expect(await answer(newer.qid)).toBeTruthy();
  expect(await answer(String(old.qid))).toBeNull();
});

it('shows nobody the questions of another', async () => {
  const reply = await send('getAllClrQry', { email: 'reader@example.com' });
  expect(reply.userOutBoxVos).toBeUndefined();
  expect(await questions()).toEqual([]);
});

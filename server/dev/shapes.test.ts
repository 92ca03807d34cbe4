/*
 * Checks how `shaped` rewrites answers once the shape is "other", with pairs of what a route sends
 * and what should leave the server. The shape is module state, so it is put back after each test.
 */
import { afterEach, expect, it } from 'vitest';
import { setShapes, shaped } from './shapes';

afterEach(() => setShapes());

it.each<[sent: object, otherwise: object]>([
  [{ judges: ['A'] }, { judges: 'A' }],
  [{ judges: ['A', 'B'] }, { judges: ['A', 'B'] }],
  [{ cases: [{ id: 7, expired: false }] }, { cases: [{ id: '7', expired: 'false' }] }],
  [
    { remarks: [[{ key: '' }]], count: 0 },
    { remarks: [[{}]], count: '0' },
  ],
  [{ err_code: 'success', cases: [], notes: '', end: null, filters: {} }, { err_code: 'success' }],
  [{ ci_court: { 1: 'A' } }, { ci_court: { 1: 'A' } }],
])('sends %o as %o', (json, otherwise) => {
  // Runs before the switch, so it counts on "usual" being the shape at start.
  expect(shaped('api/search', { json })).toEqual({ json });
  setShapes('other');
  expect(shaped('api/search', { json })).toEqual({ json: otherwise });
  // Still under "other": paths below opi/clrResource/ must come through unchanged.
  expect(shaped('opi/clrResource/getAllClrQry', { json })).toEqual({ json });
});

it('sends a bare text as HTML', () => {
  setShapes('other');
  expect(shaped('MobileApp/addtocart.php', { json: 'Added' })).toMatchObject({
    bytes: Buffer.from('"Added"'),
    type: expect.stringContaining('text/html'),
  });
});

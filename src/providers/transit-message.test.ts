/*
 * Checks that sealed texts open again and how empty or malformed input ends.
 */
import { decrypt, encrypt } from './transit-message';

// After 64 hex digits comes base64: 15 characters pad to one 16-byte block, 24 signs, so 88; 18
// need two blocks, 44 signs, so 108.
it.each([
  ['', 88],
  ['004200171985678', 88],
  ['004200171985678901', 108],
  ['Zoë Ünal', 88],
])('seals %j anew each time, and opens it', async (text, length) => {
  const sealed = await encrypt(text);
  expect(sealed).toHaveLength(length);
  expect(await encrypt(text)).not.toBe(sealed);
  expect(await decrypt(sealed)).toBe(text);
  expect(await decrypt(sealed.slice(0, 64).toUpperCase() + sealed.slice(64))).toBe(text);
});

it('opens nothing as nothing, and rejects what does not open', async () => {
  expect(await decrypt('')).toBe('');
  await expect(decrypt('no such message')).rejects.toBeDefined();
});

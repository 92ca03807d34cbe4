/*
 * Decrypts sealed passwords with the key derived from their own salt, to show that they open
 * unchanged and that sealing twice gives different results.
 */
import { derivedKey, encryptedPassword } from './encrypted-password';

const bytes = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0));
const fromHex = (text: string) =>
  Uint8Array.from(text.match(/../g) ?? [], (pair) => parseInt(pair, 16));

async function opened(sealed: string): Promise<string> {
  const [cipher, salt, iv] = sealed.split('$');
  const key = await derivedKey(fromHex(salt), 128);
  const algorithm = { name: 'AES-CBC', iv: fromHex(iv) };
  const plain = await crypto.subtle.decrypt(algorithm, key, bytes(atob(cipher)));
  return new TextDecoder().decode(plain);
}

// Padding fills whole blocks of 16 bytes: 12 bytes become 16, or 24 letters in base64. Exactly 16
// bytes gain a full block, and 32 bytes make 44 letters.
it.each([
  ['library-2026', 24],
  [' sixteen  bytes ', 44],
  ['पासवर्ड', 44],
])('"%s" opens as typed, and no two texts are alike', async (password, length) => {
  const [one, other] = [await encryptedPassword(password), await encryptedPassword(password)];
  expect(await opened(one)).toBe(password);
  expect(one).toMatch(/^[A-Za-z0-9+/]+=*\$[0-9a-f]{32}\$[0-9a-f]{32}$/);
  expect(one.indexOf('$')).toBe(length);
  expect(other.split('$').some((part) => one.includes(part))).toBe(false);
});

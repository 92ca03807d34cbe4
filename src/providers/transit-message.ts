import { derivedKey, seal } from './encrypted-password';

const HEX_DIGITS = 32;

/** A bank detail as it travels: salt, IV and cipher text with nothing between. */
export async function encrypt(text: string): Promise<string> {
  const { cipher, salt, iv } = await seal(text, 256);
  return salt + iv + cipher;
}

/** Rejects for a text that does not open. Where none was kept, a server may send nothing at all. */
export async function decrypt(message: string): Promise<string> {
  if (!message) return '';
  const salt = bytesOf(message.slice(0, HEX_DIGITS));
  const iv = bytesOf(message.slice(HEX_DIGITS, 2 * HEX_DIGITS));
  const cipher = Uint8Array.from(atob(message.slice(2 * HEX_DIGITS)), (sign) => sign.charCodeAt(0));
  const key = await derivedKey(salt, 256);
  const plain = await crypto.subtle.decrypt({ name: 'AES-CBC', iv }, key, cipher);
  return new TextDecoder('utf-8', { fatal: true }).decode(plain);
}

const bytesOf = (digits: string) =>
  Uint8Array.from(digits.match(/../g) ?? [], (pair) => parseInt(pair, 16));

import { base64, derivedKey, hex } from './encrypted-password';

const HEX_DIGITS = 32;

/** A bank detail as it travels: salt, IV and cipher text with nothing between, different every time. */
export async function encrypt(text: string): Promise<string> {
  const salt = crypto.getRandomValues(new Uint8Array(16));
  const iv = crypto.getRandomValues(new Uint8Array(16));
  const key = await derivedKey(salt, 256);
  const plain = new TextEncoder().encode(text);
  const cipher = await crypto.subtle.encrypt({ name: 'AES-CBC', iv }, key, plain);
  return hex(salt) + hex(iv) + base64(new Uint8Array(cipher));
}

/** Rejects for a text that does not open. */
export async function decrypt(message: string): Promise<string> {
  const salt = bytesOf(message.slice(0, HEX_DIGITS));
  const iv = bytesOf(message.slice(HEX_DIGITS, 2 * HEX_DIGITS));
  const cipher = Uint8Array.from(atob(message.slice(2 * HEX_DIGITS)), (sign) => sign.charCodeAt(0));
  const key = await derivedKey(salt, 256);
  const plain = await crypto.subtle.decrypt({ name: 'AES-CBC', iv }, key, cipher);
  return new TextDecoder('utf-8', { fatal: true }).decode(plain);
}

const bytesOf = (digits: string) =>
  Uint8Array.from(digits.match(/../g) ?? [], (pair) => parseInt(pair, 16));

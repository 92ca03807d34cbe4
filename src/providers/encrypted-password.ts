import { environment } from '../environments/environment';

/** The hash by which the main server derives its keys from the shared pass phrase. */
const KEY_HASH = 'SHA-1';

/** The AES key that the main server derives from the pass phrase and the same salt. */
export async function derivedKey(
  salt: Uint8Array<ArrayBuffer>,
  length: 128 | 256,
): Promise<CryptoKey> {
  const phrase = new TextEncoder().encode(environment.passPhrase);
  const material = await crypto.subtle.importKey('raw', phrase, 'PBKDF2', false, ['deriveKey']);
  return crypto.subtle.deriveKey(
    { name: 'PBKDF2', hash: KEY_HASH, salt, iterations: 100 },
    material,
    { name: 'AES-CBC', length },
    false,
    ['encrypt', 'decrypt'],
  );
}

/** A password as it travels: "cipher$salt$iv", different every time. */
export async function encryptedPassword(password: string): Promise<string> {
  const salt = crypto.getRandomValues(new Uint8Array(16));
  const iv = crypto.getRandomValues(new Uint8Array(16));
  const key = await derivedKey(salt, 128);
  const plain = new TextEncoder().encode(password);
  const cipher = await crypto.subtle.encrypt({ name: 'AES-CBC', iv }, key, plain);
  return [base64(new Uint8Array(cipher)), hex(salt), hex(iv)].join('$');
}

export const base64 = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));

export const hex = (bytes: Uint8Array): string =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

import { assumed } from '../environments/assumptions';
import { environment } from '../environments/environment';

/** The AES key that the main server derives from the pass phrase and the same salt. */
export async function derivedKey(
  salt: Uint8Array<ArrayBuffer>,
  length: 128 | 256,
): Promise<CryptoKey> {
  const phrase = new TextEncoder().encode(environment.passPhrase);
  const material = await crypto.subtle.importKey('raw', phrase, 'PBKDF2', false, ['deriveKey']);
  return crypto.subtle.deriveKey(
    { name: 'PBKDF2', hash: assumed.keyHash, salt, iterations: 100 },
    material,
    { name: 'AES-CBC', length },
    false,
    ['encrypt', 'decrypt'],
  );
}

/** A text encrypted with a key of that length, different every time. */
export async function seal(
  text: string,
  length: 128 | 256,
): Promise<{ cipher: string; salt: string; iv: string }> {
  const salt = crypto.getRandomValues(new Uint8Array(16));
  const iv = crypto.getRandomValues(new Uint8Array(16));
  const key = await derivedKey(salt, length);
  const plain = new TextEncoder().encode(text);
  const cipher = await crypto.subtle.encrypt({ name: 'AES-CBC', iv }, key, plain);
  return {
    cipher: btoa(String.fromCharCode(...new Uint8Array(cipher))),
    salt: hex(salt),
    iv: hex(iv),
  };
}

/** A password as it travels: "cipher$salt$iv". */
export async function encryptedPassword(password: string): Promise<string> {
  const { cipher, salt, iv } = await seal(password, 128);
  return [cipher, salt, iv].join('$');
}

const hex = (bytes: Uint8Array): string =>
  Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

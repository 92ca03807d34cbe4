/*
 * Seals and opens texts with AES keys derived from the shared pass phrase. Passwords and bank
 * fields differ in key length and in how salt, iv and cipher text are packed, but both are opened
 * by the same helper.
 */
import { createCipheriv, createDecipheriv, pbkdf2Sync, randomBytes } from 'node:crypto';
import { assumed } from '../src/environments/assumptions';
import { environment } from '../src/environments/environment';

const bankCipher = 'aes-256-cbc';

/**
 * The same salt and length give the same key again, which is why the salt travels with the text.
 * AES-128 needs 16 bytes, AES-256 needs 32.
 */
const keyFrom = (salt: string, bytes: number) =>
  pbkdf2Sync(environment.passPhrase, Buffer.from(salt, 'hex'), 100, bytes, assumed.keyHash);

/** Opens "cipher$salt$iv" as the client seals a password; nothing for a text that does not open. */
export function openSealedText(sealed: string): string | undefined {
  const [cipherText = '', salt = '', iv = ''] = sealed.split('$');
  return open('aes-128-cbc', keyFrom(salt, 16), { iv, cipherText });
}

/** Bank details travel as salt, iv and cipher text with nothing between them. */
export function sealBankField(text: string): string {
  const [salt, iv] = [randomBytes(16).toString('hex'), randomBytes(16).toString('hex')];
  const cipher = createCipheriv(bankCipher, keyFrom(salt, 32), Buffer.from(iv, 'hex'));
  return salt + iv + cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
}

export function openBankField(sealed: string): string | undefined {
  // Sixteen bytes make 32 hex digits, hence the cuts at 32 and 64.
  const [salt, iv, cipherText] = [sealed.slice(0, 32), sealed.slice(32, 64), sealed.slice(64)];
  return open(bankCipher, keyFrom(salt, 32), { iv, cipherText });
}

function open(
  algorithm: string,
  key: Buffer,
  { iv, cipherText }: { readonly iv: string; readonly cipherText: string },
): string | undefined {
  // An iv of the wrong length throws at once, a wrong key usually at final(), when the padding
  // does not fit.
  try {
    const decipher = createDecipheriv(algorithm, key, Buffer.from(iv, 'hex'));
    return Buffer.concat([decipher.update(cipherText, 'base64'), decipher.final()]).toString(
      'utf8',
    );
  } catch {
    return undefined;
  }
}

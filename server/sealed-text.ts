import { createDecipheriv, pbkdf2Sync } from 'node:crypto';
import { environment } from '../src/environments/environment';

const keyHash = 'sha1';

/** Opens "cipher$salt$iv" as the client seals it; nothing for a text that does not open. */
export function openSealedText(sealed: string): string | undefined {
  const [cipherText = '', salt = '', iv = ''] = sealed.split('$');
  try {
    const key = pbkdf2Sync(environment.passPhrase, Buffer.from(salt, 'hex'), 100, 16, keyHash);
    const decipher = createDecipheriv('aes-128-cbc', key, Buffer.from(iv, 'hex'));
    return Buffer.concat([decipher.update(cipherText, 'base64'), decipher.final()]).toString(
      'utf8',
    );
  } catch {
    return undefined;
  }
}

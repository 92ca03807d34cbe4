import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import type { Answer } from './http';

const types: Readonly<Record<string, string>> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** A name that changes with its content, as the build gives it. */
const hashedName = /-[\w-]{8}\.(js|css)$/;

/** A file of the folder; page addresses, which have no extension, give the start page. */
export async function readStatic(folder: string, path: string): Promise<Answer | undefined> {
  const root = resolve(folder);
  const file = resolve(join(root, extname(path) ? path : 'index.html'));
  if (!file.startsWith(root + sep)) return undefined;
  try {
    return {
      bytes: await readFile(file),
      type: types[extname(file).toLowerCase()] ?? 'application/octet-stream',
      cache: hashedName.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
  } catch {
    return undefined;
  }
}

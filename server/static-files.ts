import { readFile, stat } from 'node:fs/promises';
import type { IncomingHttpHeaders } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { Answer } from './http';

const zip = promisify(gzip);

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

const textType = /^text|json|xml|wasm/;

interface Kept {
  /** Changes whenever the file does. */
  readonly tag: string;
  readonly bytes: Uint8Array;
  readonly zipped?: Uint8Array;
}

const kept = new Map<string, Kept>();

/**
 * A file of the folder; page addresses, which have no extension, give the start page. Clients that
 * have the same file already hear just that.
 */
export async function readStatic(
  folder: string,
  path: string,
  asked: IncomingHttpHeaders,
): Promise<Answer | undefined> {
  const root = resolve(folder);
  const file = resolve(join(root, extname(path) ? path : 'index.html'));
  if (!file.startsWith(root + sep)) return undefined;
  const type = types[extname(file).toLowerCase()] ?? 'application/octet-stream';
  try {
    const { tag, bytes, zipped } = await read(file, textType.test(type));
    const headers = {
      'Cache-Control': hashedName.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ETag: tag,
    };
    if (asked['if-none-match'] === tag)
      return { status: 304, bytes: new Uint8Array(), type, headers };
    return zipped && asked['accept-encoding']?.includes('gzip')
      ? { bytes: zipped, type, headers: { ...headers, 'Content-Encoding': 'gzip' } }
      : { bytes, type, headers };
  } catch {
    return undefined;
  }
}

/** Reads and compresses a file once, until it changes. */
async function read(file: string, isText: boolean): Promise<Kept> {
  const { size, mtimeMs } = await stat(file);
  const tag = `W/"${size}-${mtimeMs}"`;
  const known = kept.get(file);
  if (known?.tag === tag) return known;
  const bytes = await readFile(file);
  const fresh = { tag, bytes, zipped: isText ? await zip(bytes) : undefined };
  kept.set(file, fresh);
  return fresh;
}

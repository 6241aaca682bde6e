/*
 * Reads a file from a folder and wraps it in an answer, with a content type chosen by its
 * extension and a cache rule.
 */
import { readFile } from 'node:fs/promises';
import { extname, join, normalize, resolve, sep } from 'node:path';
import { type Answer, answer } from './answer';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.pdf': 'application/pdf',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
};

/** A file of `folder`, or nothing. Never leaves the folder. */
export async function fileAnswer(folder: string, path: string, maxAge = 0): Promise<Answer | null> {
  const root = resolve(folder);
  // Decoding comes before normalizing, so that an encoded ".." is resolved as well before the
  // check below.
  const file = join(root, normalize(decodeURIComponent(path)));
  // The separator matters: without it, a root "/srv/app" would also admit "/srv/app-old/x".
  if (!file.startsWith(root + sep)) return null;
  try {
    return answer({
      bytes: await readFile(file),
      headers: {
        'content-type': TYPES[extname(file).toLowerCase()] ?? 'application/octet-stream',
        'cache-control': maxAge ? `max-age=${maxAge}` : 'no-cache',
      },
    });
  } catch {
    // Any failed read ends here, be it a file that does not exist or a folder.
    return null;
  }
}

import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The path of a file to pick. One that is handed over as bytes is decoded inside the page, too slowly for megabytes. */
export function fileOfSize(name: string, bytes: number) {
  const folder = mkdtempSync(join(tmpdir(), 'journey-'));
  process.once('exit', () => rmSync(folder, { recursive: true }));
  const path = join(folder, name);
  writeFileSync(path, Buffer.alloc(bytes));
  return path;
}

/*
 * Builds the Android export and adds up the files in two of its folders, for one figure on the
 * bytecode and one on the assets.
 */
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { build } from '../scripts/build.mjs';
import type { Figure } from './figure';

/**
 * Source maps are left out, and folders in the recursive listing count as nothing. Megabytes are
 * decimal: 2,500,000 bytes give 2.5.
 */
const megabytesIn = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => !file.endsWith('.map'))
    .map(file => statSync(join(folder, file)))
    .reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0) / 1e6;

/** What a dealer downloads beside the native code. */
export async function measurePhoneBundle(): Promise<Figure[]> {
  const folder = await build('android');
  return [
    {
      name: 'Hermes bytecode',
      value: megabytesIn(join(folder, '_expo/static/js/android')),
      limit: 8,
      unit: 'MB',
    },
    {
      name: 'assets of the Android export',
      value: megabytesIn(join(folder, 'assets')),
      limit: 3,
      unit: 'MB',
    },
  ];
}

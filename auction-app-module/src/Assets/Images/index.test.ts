/*
 * Keeps the exported pictures, the PNG files beside them and their sources in step.
 */
import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import * as pictures from '.';

/**
 * A right-to-left twin has no name of its own: `directed` exports the pair as one.
 */
const files = readdirSync(__dirname).filter(file => file.endsWith('.png') && !file.endsWith('-rtl.png'));

test('every name finds its file, and no file is left without a name', () => {
  // Under Jest a picture is a record that holds its path.
  const named = Object.values<unknown>(pictures).map(picture =>
    basename((picture as { testUri: string }).testUri),
  );
  // Several names may share a file, as IC_INFO and IC_CIRCLED_INFO do.
  expect([...new Set(named)].sort()).toEqual(files.toSorted());
});

test('every file can be made again from a source', () => {
  const sources = readdirSync(join(__dirname, '../../../../assets/sources/auction'));
  expect(sources.map(source => source.replace(/svg$/, 'png')).sort()).toEqual(files.toSorted());
});

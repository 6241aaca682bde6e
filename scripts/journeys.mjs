// `npm run test:e2e [files]`: the browser journeys, on fresh builds. With METRO set, on that development server instead.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { build } from './build.mjs';

if (!process.env.METRO) {
  await build('preview');
  await build('web');
}

const given = process.argv.slice(2);
// Node 20 finds no TypeScript in a folder by itself.
const all = readdirSync('e2e')
  .filter(name => name.endsWith('.test.ts'))
  .map(name => `e2e/${name}`);
const files = given.some(word => word.endsWith('.ts')) ? given : [...given, ...all];

const args = ['--import', 'tsx', '--test', '--test-concurrency=4', ...files];
process.exit(spawnSync(process.execPath, args, { stdio: 'inherit' }).status ?? 1);

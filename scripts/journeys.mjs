// `npm run test:e2e [files]`: the browser journeys, on fresh builds. With METRO set, on that development server instead.
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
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

const report = join(tmpdir(), `journeys-${process.pid}.json`);
const reporters = [
  // `npm test` reads the number of journeys out of "tap".
  `--test-reporter=${process.stdout.isTTY ? 'spec' : 'tap'}`,
  '--test-reporter-destination=stdout',
  '--test-reporter=./scripts/failures.mjs',
  `--test-reporter-destination=${report}`,
];

/** Runs journeys and returns those that failed. */
function run(...args) {
  const node = ['--import', 'tsx', '--test', '--test-concurrency=4', ...reporters, ...args];
  const { status } = spawnSync(process.execPath, node, { stdio: 'inherit' });
  const failures = existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : [];
  rmSync(report, { force: true });
  // It did not even come to a journey.
  if (status !== 0 && !failures.length) process.exit(1);
  return failures;
}

// A crash of the browser is no fault of the app's, as long as it does not happen again. Nothing else gets a second try.
const failures = run(...files);
const remaining = failures.filter(({ name, file, hasCrashed }) => {
  if (!hasCrashed) return true;
  console.log(`The browser crashed, so this journey is run once more: ${name}`);
  return run(`--test-name-pattern=^${name.replace(/\W/g, '.')}$`, file).length;
});
process.exit(remaining.length ? 1 : 0);

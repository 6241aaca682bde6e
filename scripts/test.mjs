// `npm test`: everything that must hold before a change lands. It needs Node.js and nothing else.
import { install } from './install.mjs';

install();
const { build, run } = await import('./build.mjs');
const { findBrowser } = await import('./browser.mjs');

const steps = [];
const began = Date.now();

/** Runs a step and says how it went. `count` reads the number of tests out of what it printed. */
async function step(name, work, count = () => 1) {
  const start = Date.now();
  const seconds = () => `${Math.round((Date.now() - start) / 1000)} s`;
  try {
    const passed = count((await work()) ?? '');
    if (!passed) throw new Error('Not one test ran.');
    steps.push({ passed, failed: 0 });
    console.log(`✔ ${name} (${seconds()})`);
  } catch (error) {
    steps.push({ passed: 0, failed: 1 });
    console.log(`✘ ${name} (${seconds()})\n${error.message}`);
  }
}

const script = (name, ...args) => run('npm', ['run', '--silent', name, '--', ...args]);
const numberAfter = pattern => output =>
  [...output.matchAll(pattern)].reduce((sum, [, number]) => sum + Number(number), 0);

findBrowser();
await Promise.all([
  step('types', () => script('typecheck')),
  step('format', () => run('npx', ['prettier', '--check', '.'])),
  step('lint and import rules', () => script('lint')),
  step('cut fonts', () => script('fonts', '--check')),
  step('native projects', () => script('test:native'), numberAfter(/# pass (\d+)/g)),
  step('builds', async () => {
    await build('preview');
    await build('web');
    await build('android');
  }),
]);
await step(
  'unit and component tests',
  () => script('test:unit', '--ci', '--silent'),
  numberAfter(/Tests:.*?(\d+) passed/g),
);
await step(
  'browser journeys',
  async () => {
    const output = await script('test:e2e');
    for (const [line] of output.matchAll(/^The browser crashed.*/gm)) console.log(line);
    return output;
  },
  numberAfter(/# pass (\d+)/g),
);

const sum = key => steps.reduce((total, result) => total + result[key], 0);
console.log(`${Math.round((Date.now() - began) / 1000)} seconds in all`);
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(sum('failed') ? 1 : 0);

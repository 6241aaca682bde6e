// `npm run test:safari`: a few journeys in Safari's engine, as Debian has it.
import { spawnSync } from 'node:child_process';
import { install } from './install.mjs';

install();
const { installOnDebian } = await import('./browser.mjs');
const { build } = await import('./build.mjs');

/** The engine with its driver, what it plays sounds with, and a screen, without which it does not start. */
const PACKAGES = ['webkit2gtk-driver', 'gstreamer1.0-plugins-good', 'xvfb', 'xauth'];
const isInstalled = () =>
  ['WebKitWebDriver', 'xvfb-run'].every(
    command => !spawnSync(command, ['--help'], { stdio: 'ignore' }).error,
  );

if (!isInstalled()) installOnDebian(...PACKAGES);
if (!isInstalled()) throw new Error(`These journeys need Debian's packages ${PACKAGES.join(', ')}.`);

await build('web');
const journeys = [process.execPath, '--import', 'tsx', '--test', 'e2e/safari/safari.test.ts'];
process.exit(spawnSync('xvfb-run', ['-a', ...journeys], { stdio: 'inherit' }).status ?? 1);

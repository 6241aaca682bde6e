/*
 * Finds a browser for the tests by looking for known names in known folders, and tries an
 * installation once when there is none. `findBrowser` looks again afterwards, so a failed or
 * skipped installation ends in its error.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const PLACES = [
  ...(process.env.PATH ?? '').split(delimiter),
  '/Applications/Google Chrome.app/Contents/MacOS',
  '/Applications/Chromium.app/Contents/MacOS',
];

/** A Chromium or Chrome for the tests: `CHROMIUM`, else one from PATH, else Debian's own package. */
export function findBrowser() {
  // `CHROMIUM` is taken as it stands, without a check that the file exists.
  const found = process.env.CHROMIUM || look();
  if (found) return found;
  installOnDebian('chromium');
  const installed = look();
  if (!installed) throw new Error('The tests need Chromium or Chrome: install one, or name it in CHROMIUM.');
  return installed;
}

/** Does nothing elsewhere, or for somebody who may not. */
export function installOnDebian(...packages) {
  // Where `getuid` does not exist, as on Windows, the comparison also ends in a return.
  if (!existsSync('/etc/debian_version') || process.getuid?.() !== 0) return;
  console.log(`Installing ${packages.join(', ')} …`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  spawnSync('apt-get', ['update', '-qq'], { env, stdio: 'ignore' });
  spawnSync('apt-get', ['install', '-y', '-qq', ...packages], { env, stdio: 'ignore' });
}

function look() {
  // Tries every name in one folder before the next, so the order of PATH outweighs that of
  // `NAMES`.
  return PLACES.flatMap(place => [...NAMES, 'Google Chrome', 'Chromium'].map(name => join(place, name))).find(
    path => existsSync(path),
  );
}

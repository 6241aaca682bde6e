import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const LEAST_NODE = [20, 19, 4];

/** Somebody's npm settings, or NODE_ENV, may leave out packages that we need. */
const EVERYTHING = ['--include=dev', '--include=optional', '--include=peer', '--legacy-peer-deps=false'];

/** Says that the packages have our patches. A new installation takes it away with them. */
const PATCHED = 'node_modules/.patched';

/** Brings a fresh clone to the point where everything else can run. Uses nothing but Node.js. */
export function install() {
  const version = process.versions.node.split('.').map(Number);
  const difference = version.map((part, index) => part - LEAST_NODE[index]).find(Boolean) ?? 0;
  if (difference < 0) {
    console.error(`Node.js ${LEAST_NODE.join('.')} or newer is needed; this is ${process.versions.node}.`);
    process.exit(1);
  }

  if (!isInstalled()) {
    console.log('Installing packages …');
    npm('ci', ...EVERYTHING, '--ignore-scripts', '--no-audit', '--no-fund');
  }
  // The packages' own scripts are not needed. Ours applies the patches, also where npm is set to run none.
  if (!existsSync(PATCHED)) {
    npm('run', '--silent', 'postinstall');
    writeFileSync(PATCHED, '');
  }
}

/** Ends everything when npm fails, with npm's own words. */
function npm(...args) {
  const { status, stdout } = spawnSync('npm', args, { stdio: ['ignore', 'pipe', 'inherit'] });
  if (status === 0) return;
  process.stdout.write(stdout);
  process.exit(1);
}

function isInstalled() {
  const installed = 'node_modules/.package-lock.json';
  return existsSync(installed) && packagesOf(installed) === packagesOf('package-lock.json');
}

/** What a lock file pins, without what npm notes down beside it. */
function packagesOf(lock) {
  return Object.entries(JSON.parse(readFileSync(lock, 'utf8')).packages)
    .filter(([path, { link, optional }]) => path.startsWith('node_modules/') && !link && !optional)
    .map(([path, { version }]) => `${path}@${version}`)
    .sort()
    .join();
}

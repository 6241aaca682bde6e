import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';

const LEAST_NODE = [20, 19, 4];

/** Brings a fresh clone to the point where everything else can run. Uses nothing but Node.js. */
export function install() {
  const version = process.versions.node.split('.').map(Number);
  const difference = version.map((part, index) => part - LEAST_NODE[index]).find(Boolean) ?? 0;
  if (difference < 0) {
    console.error(`Node.js ${LEAST_NODE.join('.')} or newer is needed; this is ${process.versions.node}.`);
    process.exit(1);
  }
  if (isInstalled()) return;
  console.log('Installing packages …');
  execFileSync('npm', ['ci', '--no-audit', '--no-fund'], { stdio: ['ignore', 'ignore', 'inherit'] });
}

function isInstalled() {
  const installed = 'node_modules/.package-lock.json';
  if (!existsSync(installed)) return false;
  const newer = statSync('package-lock.json').mtimeMs > statSync(installed).mtimeMs;
  return !newer || packagesOf('package-lock.json') === packagesOf(installed);
}

/** What a lock file pins, without what npm notes down beside it. */
function packagesOf(lock) {
  return Object.entries(JSON.parse(readFileSync(lock, 'utf8')).packages)
    .filter(([path, { link, optional }]) => path.startsWith('node_modules/') && !link && !optional)
    .map(([path, { version }]) => `${path}@${version}`)
    .sort()
    .join();
}

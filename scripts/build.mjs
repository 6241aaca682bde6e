import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** The settings of every build that runs against the sandbox. */
export const sandbox = {
  EXPO_PUBLIC_SANDBOX: '1',
  // The password of everything in the sandbox.
  DEBUG_PASSWORD: 'sandbox',
  // Where its staff has its mail.
  NO_TRACKING_EMAILS: 'staff.example',
  // An account that no bank has.
  RECEIVING_BANK_NAME: 'Sandbox Bank',
  RECEIVING_BANK_NAME_AR: 'البنك التجريبي',
  RECEIVING_ACCOUNT_NAME: 'Sandbox Auctions LLC',
  RECEIVING_ACCOUNT_NAME_AR: 'شركة المزادات التجريبية',
  RECEIVING_ACCOUNT_NUMBER: '0000 1234 5678',
  RECEIVING_IBAN: 'AE00 0000 0000 0012 3456 789',
  RECEIVING_SWIFT: 'SANDAE00',
};
const phonePreview = { ...sandbox, EXPO_PUBLIC_DEVICE_OS: 'android' };

/** What can be built, each into a folder of its name, and the settings that make the difference. */
const builds = {
  /** The phone app in a browser. */
  preview: { platform: 'web', env: phonePreview },
  /** The app for dealers at a desk. */
  web: { platform: 'web', env: { ...sandbox, EXPO_PUBLIC_DEVICE_OS: 'web' } },
  /** The phone's own bundle, as a release has it: with its source map beside the bytecode, not in it. */
  android: { platform: 'android', env: {}, options: ['--source-maps'] },
  /** What the measurements compare the app with. */
  shell: { platform: 'web', env: { ...phonePreview, ENTRY: 'bench/shell/entry.tsx' } },
  kitRows: { platform: 'web', env: { ...phonePreview, ENTRY: 'bench/kit/entry.tsx' } },
};

const SOURCES = [
  'index.ts',
  'app.config.ts',
  'native/settings.ts',
  'metro.config.js',
  'babel.config.js',
  'package-lock.json',
];
const SOURCE_FOLDERS = [
  'src',
  'auction-app-module',
  'platform',
  'patches',
  'assets',
  'public',
  'bench/shell',
  'bench/kit',
];

export const folderOf = name => join(process.env.BUILD_CACHE ?? '.cache', name);

/** Builds what has changed since the last time. */
export async function build(name) {
  const folder = folderOf(name);
  const stamp = join(folder, 'stamp');
  const sources = hashSources();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return folder;

  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const { platform, env, options = [] } = builds[name];
  await run('npx', ['expo', 'export', '-p', platform, '--output-dir', folder, ...options], env);
  writeFileSync(stamp, sources);
  return folder;
}

/** Runs a command and shows what it said only when it failed. */
export function run(command, args, env = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      // A developer's `.env` is for their phone: it must not change what the tests build.
      env: {
        ...process.env,
        CI: '1',
        EXPO_NO_DOTENV: '1',
        EXPO_NO_TELEMETRY: '1',
        EXPO_OFFLINE: '1',
        ...env,
      },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    const said = [];
    child.stdout.on('data', data => said.push(data));
    child.stderr.on('data', data => said.push(data));
    child.on('error', reject);
    child.on('close', code => {
      const output = Buffer.concat(said).toString();
      if (code === 0) resolve(output);
      else reject(new Error(`${command} ${args.join(' ')} failed:\n${output}`));
    });
  });
}

function hashSources() {
  const hash = createHash('sha1');
  const add = path => hash.update(path).update(readFileSync(path));
  const walk = folder => {
    for (const entry of readdirSync(folder, { withFileTypes: true }).sort((a, b) =>
      a.name < b.name ? -1 : 1,
    )) {
      const path = join(folder, entry.name);
      if (entry.isDirectory()) walk(path);
      else if (!/\.test\.tsx?$/.test(entry.name)) add(path);
    }
  };
  SOURCES.filter(existsSync).forEach(add);
  SOURCE_FOLDERS.filter(existsSync).forEach(walk);
  return hash.digest('hex');
}

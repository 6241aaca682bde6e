import { execFile } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

const COPIED = ['package.json', 'app.config.ts', 'react-native.config.js', 'native', 'modules'];
const LINKED = ['node_modules', 'assets', 'src', 'auction-app-module'];

const folders: string[] = [];
process.on('exit', () => folders.forEach(folder => rmSync(folder, { recursive: true })));

interface NativeModules {
  dependencies: Record<string, { platforms: { android?: { sourceDir: string } } }>;
}
interface ExpoModules {
  modules: { packageName: string; projects?: { sourceDir: string }[] }[];
}

/** Runs `expo prebuild` on a copy of the app, with these settings and no others. */
export async function generateProjects(settings: Record<string, string>, files: Record<string, string> = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'native-'));
  folders.push(folder);
  COPIED.forEach(name => cpSync(name, join(folder, name), { recursive: true }));
  LINKED.forEach(name => symlinkSync(resolve(name), join(folder, name)));
  Object.entries(files).forEach(([name, content]) => writeFileSync(join(folder, name), content));

  const { PATH, HOME } = process.env;
  const run = async (command: string, args: string[], more = {}) => {
    const env = { PATH, HOME, NODE_ENV: 'production', CI: '1', EXPO_OFFLINE: '1', ...more } as const;
    const options = { cwd: folder, env: { ...env, EXPO_NO_TELEMETRY: '1' }, maxBuffer: Infinity };
    return (await promisify(execFile)(resolve('node_modules/.bin', command), args, options)).stdout;
  };
  await run(
    'expo',
    ['prebuild', '--no-install', '--template', resolve('node_modules/expo/template.tgz')],
    settings,
  );

  const read = (path: string) => readFileSync(join(folder, path), 'utf8');

  /** Asks as Gradle and CocoaPods do, and without the settings, which a build from an IDE does not have. */
  async function linkedOn(platform: 'android' | 'ios') {
    const ask = async (...args: string[]) =>
      JSON.parse(await run('expo-modules-autolinking', [...args, '--json']));
    const excluded = /use_expo_modules!\(exclude: (.*)\)/.exec(read('ios/Podfile'))?.[1] ?? '[]';
    const exclude =
      platform === 'ios' ? JSON.parse(excluded).flatMap((name: string) => ['--exclude', name]) : [];
    const [{ dependencies }, { modules }]: [NativeModules, ExpoModules] = await Promise.all([
      ask('react-native-config', '--platform', platform),
      ask('resolve', '--platform', platform === 'ios' ? 'apple' : platform, ...exclude),
    ]);
    return {
      packages: [...Object.keys(dependencies), ...modules.map(({ packageName }) => packageName)],
      gradleProjects: [
        ...Object.values(dependencies).flatMap(({ platforms }) => platforms.android ?? []),
        ...modules.flatMap(({ projects }) => projects ?? []),
      ].map(({ sourceDir }) => sourceDir),
    };
  }
  const [android, ios] = await Promise.all([linkedOn('android'), linkedOn('ios')]);

  return { android, ios, read, has: (path: string) => existsSync(join(folder, path)) };
}

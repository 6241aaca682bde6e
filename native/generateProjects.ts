import { execFile } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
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
  const run = async (script: string, args: string[], more = {}) => {
    const env = { PATH, HOME, NODE_ENV: 'production', CI: '1', EXPO_OFFLINE: '1', ...more } as const;
    const options = { cwd: folder, env: { ...env, EXPO_NO_TELEMETRY: '1' }, maxBuffer: Infinity };
    const command = [resolve('node_modules', script), ...args];
    return (await promisify(execFile)(process.execPath, command, options)).stdout;
  };
  await run(
    'expo/bin/cli',
    ['prebuild', '--no-install', '--template', resolve('node_modules/expo/template.tgz')],
    settings,
  );

  const read = (path: string) => readFileSync(join(folder, path), 'utf8');

  /** Asks as Gradle and CocoaPods do, and without the settings, which a build from an IDE does not have. */
  async function linkedOn(platform: 'android' | 'ios') {
    const ask = async (...args: string[]) =>
      JSON.parse(await run('expo-modules-autolinking/bin/expo-modules-autolinking.js', [...args, '--json']));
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

  /** What the app's code finds in a build. Gradle and Xcode run a script for it, without the settings of the prebuild. */
  async function settingsIn(platform: 'android' | 'ios' | 'web'): Promise<Record<string, string>> {
    if (platform === 'web') {
      return JSON.parse(await run('expo/bin/cli', ['config', '--type', 'public', '--json'], settings)).extra;
    }
    const destination = join(folder, platform, platform === 'ios' ? 'EXConstants.bundle' : 'assets');
    mkdirSync(destination, { recursive: true });
    const root = platform === 'ios' ? folder : join(folder, 'android');
    await run('expo-constants/scripts/getAppConfig.js', [root, destination]);
    return JSON.parse(readFileSync(join(destination, 'app.config'), 'utf8')).extra;
  }

  return {
    android,
    ios,
    read,
    settingsIn,
    has: (path: string) => existsSync(join(folder, path)),
    remove: (path: string) => rmSync(join(folder, path)),
  };
}

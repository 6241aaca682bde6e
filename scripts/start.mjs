// `npm start`: the app with its local back end, ready to sign in.
import { spawn } from 'node:child_process';
import { install } from './install.mjs';

install();
const { build } = await import('./build.mjs');

console.log('Building the app … (one or two minutes the first time)');
// One after the other: both write the page's icon into one cache, and each takes 4 GB of memory.
const previewDir = await build('preview');
const webDir = await build('web');

const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
  stdio: 'inherit',
  env: { ...process.env, PREVIEW_DIR: previewDir, WEB_DIR: webDir },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
sandbox.on('exit', code => process.exit(code ?? 0));

// `npm start`: the app with its local back end, ready to sign in.
import { spawn } from 'node:child_process';
import { install } from './install.mjs';

install();
const { build } = await import('./build.mjs');

console.log('Building the app … (a minute the first time)');
const [previewDir, webDir] = await Promise.all([build('preview'), build('web')]);

const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
  stdio: 'inherit',
  env: { ...process.env, PREVIEW_DIR: previewDir, WEB_DIR: webDir },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
sandbox.on('exit', code => process.exit(code ?? 0));

// `npm run dev`: the sandbox and the development server together. An edit shows in about a second.
import { spawn } from 'node:child_process';
import { install } from './install.mjs';

install();
const { sandbox } = await import('./build.mjs');

const port = process.env.METRO_PORT ?? '8081';
const start = (args, env) =>
  spawn(process.execPath, args, { stdio: ['ignore', 'inherit', 'inherit'], env: { ...process.env, ...env } });

const servers = [
  start(['node_modules/expo/bin/cli', 'start', '--port', port], {
    ...sandbox,
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
  }),
  start(['--import', 'tsx', '--watch', '--watch-preserve-output', 'sandbox/main.ts'], {
    METRO: `http://127.0.0.1:${port}`,
  }),
];

const stopAll = () => servers.forEach(server => server.kill());
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stopAll);
for (const server of servers) server.on('exit', stopAll);

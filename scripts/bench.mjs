// `npm run bench`: how fast the app is, each figure against a reference measured in the same run.
import { spawnSync } from 'node:child_process';
import { install } from './install.mjs';

install();
process.exit(
  spawnSync(process.execPath, ['--import', 'tsx', 'bench/run.ts', ...process.argv.slice(2)], {
    stdio: 'inherit',
  }).status ?? 1,
);

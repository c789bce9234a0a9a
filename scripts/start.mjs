// Starts the local backend and the app in the browser.
import { spawn } from 'node:child_process';
import { installPackages, root } from './setup.mjs';

installPackages();

const apiUrl = `http://localhost:${process.env.PORT ?? 8090}/api`;

const children = [
  spawn('npx', ['tsx', 'backend/dev.ts'], { cwd: root, stdio: 'inherit' }),
  spawn('npx', ['expo', 'start', '--web', ...process.argv.slice(2)], {
    cwd: root,
    stdio: 'inherit',
    env: { BROWSER: 'none', EXPO_PUBLIC_API_URL: apiUrl, ...process.env },
  }),
];

let stopping = false;
function stop(code) {
  if (stopping) return;
  stopping = true;
  for (const child of children) child.kill('SIGTERM');
  process.exitCode = code;
}
for (const child of children) child.on('exit', (code) => stop(code ?? 0));
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

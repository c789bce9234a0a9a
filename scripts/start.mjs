// Starts the local backend and the app in the browser.
import { spawn } from 'node:child_process';
import { installPackages, localApi, root } from './setup.mjs';

const options = process.argv.slice(2);
const portOption = options.indexOf('--port');
const appPort = portOption < 0 ? '8081' : options[portOption + 1];

installPackages();
console.log(`The app comes up at http://localhost:${appPort}`);

/** Without a shell or npx between, so that a signal reaches the program itself. */
function start(args, env) {
  return spawn(process.execPath, args, { cwd: root, stdio: 'inherit', env });
}

const children = [
  start(['--import', 'tsx', 'backend/dev.ts'], { ...process.env, PORT: localApi.port }),
  start(['node_modules/expo/bin/cli', 'start', '--web', '--port', appPort, ...options], {
    BROWSER: 'none',
    EXPO_PUBLIC_API_URL: localApi.address,
    ...process.env,
  }),
];

// One without the other is of no use.
function stop(code) {
  for (const child of children) child.kill();
  process.exitCode ||= code;
}
for (const child of children) child.on('exit', (code) => stop(code ?? 0));
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

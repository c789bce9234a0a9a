// Starts the local backend and the app in the browser.
import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { apiAddress, installPackages, localApi, root } from './setup.mjs';

const options = process.argv.slice(2);
const portOption = options.indexOf('--port');
const appPort = portOption < 0 ? '8081' : options[portOption + 1];

function isTaken(port) {
  return new Promise((resolve) => {
    const socket = connect({ port, host: 'localhost' }, () => resolve(true));
    socket.on('error', () => resolve(false)).on('connect', () => socket.destroy());
  });
}

if (await isTaken(appPort)) {
  console.error(`Port ${appPort} is taken. Choose another one: npm start -- --port NUMBER`);
  process.exit(1);
}
if (await isTaken(localApi.port)) {
  console.error(`Port ${localApi.port} is taken. Choose another one: PORT=NUMBER npm start`);
  process.exit(1);
}

installPackages();
const apiUrl = await apiAddress();

/** Without a shell or npx between, so that a signal reaches the program itself. */
function start(args, env) {
  return spawn(process.execPath, args, { cwd: root, stdio: 'inherit', env });
}

const children = [
  start(['--import', 'tsx', 'backend/dev.ts'], {
    ...process.env,
    PORT: localApi.port,
    APP_ADDRESS: `http://localhost:${appPort}`,
  }),
  start(['node_modules/expo/bin/cli', 'start', '--web', '--port', appPort, ...options], {
    BROWSER: 'none',
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    ...process.env,
    EXPO_PUBLIC_API_URL: apiUrl,
  }),
];

// When the backend or the bundler ends, the other one is stopped too.
function stop(code) {
  for (const child of children) child.kill();
  process.exitCode ||= code;
}
for (const child of children) child.on('exit', (code) => stop(code ?? 0));
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

// Installs what this checkout still lacks; runs on Node alone.
import { spawnSync } from 'node:child_process';
import { accessSync, constants, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));

const port = process.env.PORT ?? '8090';

/** The port and the address of the local backend that `npm start` starts. */
export const localApi = { port, address: `http://localhost:${port}/api` };

/** The server that the app talks to: the one that the settings name, or the local backend. */
export async function apiAddress() {
  // Packages are there only after `installPackages`.
  const { parseProjectEnv } = await import('@expo/env');
  const { env } = parseProjectEnv(root, { mode: 'development', silent: true });
  return process.env.EXPO_PUBLIC_API_URL || env.EXPO_PUBLIC_API_URL || localApi.address;
}

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

export function run(command, args, options = {}) {
  const { status } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (status !== 0) process.exit(status ?? 1);
}

function packagesOf(file) {
  return JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;
}

function packagesAreCurrent() {
  try {
    const installed = packagesOf('node_modules/.package-lock.json');
    return Object.entries(packagesOf('package-lock.json')).every(
      ([name, wanted]) =>
        !name || wanted.optional || wanted.peer || installed[name]?.version === wanted.version,
    );
  } catch {
    return false;
  }
}

export function installPackages() {
  if (packagesAreCurrent()) return;
  console.log('Installing packages…');
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
}

function onPath(name) {
  return (process.env.PATH ?? '').split(path.delimiter).some((folder) => {
    try {
      accessSync(path.join(folder, name), constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

export function installBrowser() {
  if (process.env.CHROMIUM || BROWSERS.some(onPath)) return;
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium…');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    run('apt-get', ['update', '-qq'], { env });
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], { env });
    return;
  }
  console.error('No Chromium found: install it, or name its program in the setting CHROMIUM.');
  process.exit(1);
}

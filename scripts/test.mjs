// Checks types and lint, then runs all tests: logic, phones, and the journeys in the browser.
import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import path from 'node:path';
import { installBrowser, installPackages, root, run } from './setup.mjs';

installPackages();
installBrowser();

const webRoot = path.join(root, 'dist/web');
rmSync(webRoot, { recursive: true, force: true });

const checks = {
  'types in the browser': ['tsc'],
  'types on the phone': ['tsc', '-p', 'tsconfig.native.json'],
  format: ['prettier', '--check', '.'],
  lint: ['eslint', '.', '--max-warnings', '0', '--concurrency', 'auto'],
  'browser bundle': ['expo', 'export', '-p', 'web', '--output-dir', webRoot],
};

const results = await Promise.all(
  Object.entries(checks).map(async ([name, args]) => {
    const child = spawn('npx', args, { cwd: root, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    const code = await new Promise((resolve) => child.on('close', resolve));
    console.log(code === 0 ? `✓ ${name}` : `✗ ${name}\n${output}`);
    return code;
  }),
);
if (results.some((code) => code !== 0)) process.exit(1);

run('npx', ['jest', ...process.argv.slice(2)], { env: { ...process.env, WEB_ROOT: webRoot } });

import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** Builds the app for the journeys, unless WEB_ROOT names a build that stands already. */
export default function build() {
  if (process.env.WEB_ROOT) return;
  const root = path.join(__dirname, '../..');
  process.env.WEB_ROOT = path.join(root, `dist/web-${process.pid}`);
  execFileSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', process.env.WEB_ROOT], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

// Started by `npm start`.
import { setTimeout as wait } from 'node:timers/promises';
import { startBackend } from '.';

const port = Number(process.env.PORT ?? 8090);
const app = process.env.APP_ADDRESS;
/**
 * Browsers take every name below `localhost` for this machine. The panel shows the phones in frames
 * of its own site, as browsers may not let those of another site store data.
 */
const PANEL_HOST = 'quorvel.localhost';

/**
 * Waits until the app is served, so that the instructions are printed below the bundler's output.
 */
async function appIsUp(address: string) {
  do await wait(1000);
  while (!(await fetch(`${address}/status`).catch(() => undefined)));
}

/** The app under a host name of its own: the browser then gives each phone a storage of its own. */
function phoneAt(address: string, name: string): string {
  const url = new URL(address);
  url.hostname = `${name}.${PANEL_HOST}`;
  return url.href;
}

async function start() {
  const phones = app ? ['left', 'right'].map((name) => phoneAt(app, name)) : [];
  const { accounts } = await startBackend({ port, log: true, phones });
  const panel = `http://${PANEL_HOST}:${port}/dev/`;
  if (app) {
    await appIsUp(app);
    console.log(
      `\nOpen ${panel} for the app in two phones, with e-mails, switches and live events,`,
    );
    console.log(`or ${app} for the app alone. Sign in by e-mail:`);
  } else {
    console.log(`E-mails, switches and live events: ${panel}`);
  }
  for (const name of ['customer', 'writer', 'applicant'] as const) {
    const { email, password } = accounts[name];
    console.log(`  ${name}: ${email} / ${password}`);
  }
  console.log();
}

start().catch((error: Error) => {
  console.error(`The local backend did not start: ${error.message}`);
  process.exitCode = 1;
});

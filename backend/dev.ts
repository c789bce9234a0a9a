// Started by `npm start`.
import { setTimeout as wait } from 'node:timers/promises';
import { startBackend } from '.';

const port = Number(process.env.PORT ?? 8090);
const app = process.env.APP_ADDRESS;

/** The bundler says much while it starts; what to do next stands below that. */
async function appIsUp(address: string) {
  do await wait(1000);
  while (!(await fetch(`${address}/status`).catch(() => undefined)));
}

async function start() {
  const { origin, accounts } = await startBackend({ port, log: true });
  if (app) {
    await appIsUp(app);
    console.log(`\nOpen ${app} and sign in by e-mail:`);
  }
  for (const name of ['customer', 'writer', 'applicant'] as const) {
    const { email, password } = accounts[name];
    console.log(`  ${name}: ${email} / ${password}`);
  }
  console.log(`E-mails, switches and live events: ${origin}/dev/\n`);
}

start().catch((error: Error) => {
  console.error(`The local backend did not start: ${error.message}`);
  process.exitCode = 1;
});

// Started by `npm start`.
import { startBackend } from '.';

const port = Number(process.env.PORT ?? 8090);

startBackend({ port, log: true }).then(
  ({ origin, accounts }) => {
    console.log(`Local backend: ${origin}/dev/ (e-mails, switches and live events)`);
    for (const name of ['customer', 'writer', 'applicant'] as const) {
      const { email, password } = accounts[name];
      console.log(`  ${name}: ${email} / ${password}`);
    }
  },
  (error: Error) => {
    console.error(`The local backend did not start: ${error.message}`);
    process.exitCode = 1;
  },
);

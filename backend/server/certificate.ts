import { createRequire } from 'node:module';
import type * as Selfsigned from 'selfsigned';

const DAY_MS = 86_400_000;

/** A certificate for this machine alone, made anew at each start and never written down. */
export async function loopbackCertificate(): Promise<{ key: string; cert: string }> {
  // Loaded on demand: hardly any start needs it, and it is large.
  const { generate } = createRequire(__filename)('selfsigned') as typeof Selfsigned;
  const made = await generate([{ name: 'commonName', value: 'localhost' }], {
    keyType: 'ec',
    algorithm: 'sha256',
    notAfterDate: new Date(Date.now() + 30 * DAY_MS),
    extensions: [
      {
        name: 'subjectAltName',
        altNames: [
          { type: 2, value: 'localhost' },
          { type: 7, ip: '127.0.0.1' },
        ],
      },
    ],
  });
  return { key: made.private, cert: made.cert };
}

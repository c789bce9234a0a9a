import cors from '@fastify/cors';
import websocket from '@fastify/websocket';
import fastify, { type FastifyInstance } from 'fastify';
import { feedbackBoard } from './accounts/feedbackBoard';
import { seedAccounts, type SeedName } from './accounts/seedAccounts';
import { followApplicants } from './application/application';
import { type Amounts, createState } from './createState';
import { devPages } from './devPages';
import { seededFile } from './files/seededFile';
import { hostedPages } from './money/gateways/hostedPages';
import { families } from './routes';
import { attachAccess } from './server/access';
import { loopbackCertificate } from './server/certificate';
import { ChatHub } from './server/chatHub';
import { Faults } from './server/faults';
import { fileRoutes } from './server/fileRoutes';
import { FileStore } from './server/fileStore';
import { LOOPBACK } from './server/loopback';
import { Refusal } from './server/refusal';
import { attachRequestLog, type LoggedRequest } from './server/requestLog';
import { Sessions } from './server/sessions';
import { StreamHub } from './server/streamHub';
import { serveWebApp } from './server/webApp';
import { webSite } from './server/webSite';
import type { World } from './server/world';

export interface BackendOptions extends Amounts {
  /** Any free port unless given. */
  port?: number;
  /** Serves the built app from this folder. */
  webRoot?: string;
  /** Settings that the served page brings along. */
  settings?: Record<string, string>;
  /** Answers with a certificate that a browser has to be told to accept. */
  https?: boolean;
  tokenLifetimeMs?: number;
  /** Where the app runs, once for each phone that the development page shows. */
  phones?: string[];
  /** Warns of what goes wrong. */
  log?: boolean;
}

export interface Backend extends World {
  accounts: Record<SeedName, { email: string; password: string; id: number }>;
  /** What arrived below /api, secrets blanked. */
  requests: LoggedRequest[];
  close(): Promise<void>;
}

const TOKEN_LIFETIME_MS = 5 * 60_000;

export async function startBackend(options: BackendOptions = {}): Promise<Backend> {
  const { port = 0, webRoot, settings = {}, tokenLifetimeMs = TOKEN_LIFETIME_MS, log } = options;
  const server = await createServer(options.https, log);
  const requests: LoggedRequest[] = [];

  const backend: Backend = {
    origin: '',
    state: createState(options),
    accounts: signInData(),
    sessions: new Sessions(tokenLifetimeMs),
    stream: new StreamHub(),
    chatSockets: new ChatHub(),
    faults: new Faults(),
    files: new FileStore(seededFile),
    mails: [],
    phones: options.phones ?? [],
    requests,
    reset() {
      // The records are changed in place: a test may hold on to `state`.
      Object.assign(backend.state, createState(options));
      backend.sessions.clear();
      backend.faults.clear();
      backend.stream.reset();
      backend.chatSockets.reset();
      backend.mails.length = 0;
      requests.length = 0;
    },
    async close() {
      backend.faults.clear();
      backend.stream.drop();
      backend.chatSockets.drop();
      await server.close();
    },
  };

  attachRequestLog(server, requests);
  backend.faults.attach(server);
  attachAccess(server, backend);
  followApplicants(server, backend);
  await fileRoutes(server, backend);
  for (const family of families) {
    await server.register(async (api) => family(api, backend), { prefix: '/api' });
  }
  await server.register(async (pages) => devPages(pages, backend), { prefix: '/dev' });
  await server.register(async (pages) => hostedPages(pages, backend), { prefix: '/billing' });
  await server.register(async (pages) => feedbackBoard(pages, backend), { prefix: '/billing' });
  webSite(server);
  if (webRoot) await serveWebApp(server, webRoot, settings);

  backend.origin = await server.listen({ host: '127.0.0.1', port });
  return backend;
}

async function createServer(https = false, log = false): Promise<FastifyInstance> {
  const server = fastify({
    logger: log && { level: 'warn' },
    forceCloseConnections: true,
    https: https ? await loopbackCertificate() : null,
  }) as unknown as FastifyInstance;

  await server.register(cors, {
    origin: LOOPBACK,
    credentials: true,
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
  });
  await server.register(websocket);

  // The app sends the JSON content type even without a body, which Fastify would refuse.
  const parse = server.getDefaultJsonParser('error', 'error');
  server.removeContentTypeParser('application/json');
  server.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) =>
    body === '' ? done(null, undefined) : parse(request, String(body), done),
  );

  server.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.body);
    if (error.statusCode && error.statusCode < 500) {
      return reply.code(error.statusCode).send({ message: error.message });
    }
    console.error(error);
    return reply.code(500).send({ error: 'Server error' });
  });
  return server;
}

function signInData(): Backend['accounts'] {
  const entries = Object.entries(seedAccounts()).map(([name, { user, password }]) => [
    name,
    { id: user.id, email: user.email, password: password ?? '' },
  ]);
  return Object.fromEntries(entries) as Backend['accounts'];
}

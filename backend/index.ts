import cors from '@fastify/cors';
import websocket from '@fastify/websocket';
import fastify, { type FastifyInstance } from 'fastify';
import { attachAccess } from './access';
import { Faults } from './faults';
import { FileStore } from './fileStore';
import { LOOPBACK } from './loopback';
import { Refusal } from './refusal';
import { attachRequestLog, type LoggedRequest } from './requestLog';
import { families } from './routes';
import { fileRoutes } from './routes/files';
import { seedAccounts, type SeedName } from './seed/accounts';
import { Sessions } from './sessions';
import { createState, type State } from './state';
import { StreamHub } from './streamHub';
import type { Mail, World } from './world';

export interface BackendOptions {
  /** Any free port unless given. */
  port?: number;
  /** Serves the built app from this folder. */
  webRoot?: string;
  /** Injected into the served page. */
  settings?: Record<string, string>;
  https?: boolean;
  tokenLifetimeMs?: number;
  log?: boolean;
}

export interface Backend extends World {
  accounts: Record<SeedName, { email: string; password: string; id: number }>;
  /** What arrived below /api, secrets blanked. */
  requests: LoggedRequest[];
  reset(): void;
  close(): Promise<void>;
}

const TOKEN_LIFETIME_MS = 5 * 60_000;

export async function startBackend(options: BackendOptions = {}): Promise<Backend> {
  const { port = 0, tokenLifetimeMs = TOKEN_LIFETIME_MS, log = false } = options;
  const server = fastify({ logger: log && { level: 'warn' }, forceCloseConnections: true });
  const requests: LoggedRequest[] = [];
  const mails: Mail[] = [];
  let state: State = createState();
  let origin = '';

  const world: World = {
    get state() {
      return state;
    },
    get origin() {
      return origin;
    },
    sessions: new Sessions(tokenLifetimeMs),
    stream: new StreamHub(),
    faults: new Faults(),
    mails,
    files: new FileStore(),
  };

  await server.register(cors, {
    origin: LOOPBACK,
    credentials: true,
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
  });
  await server.register(websocket);
  acceptEmptyBodies(server);
  attachRequestLog(server, requests);
  world.faults.attach(server);
  attachAccess(server, world);

  server.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.body);
    if (error.statusCode && error.statusCode < 500) {
      return reply.code(error.statusCode).send({ message: error.message });
    }
    console.error(error);
    return reply.code(500).send({ error: 'Server error' });
  });

  await fileRoutes(server, world);
  for (const family of families) {
    await server.register(async (api) => family(api, world), { prefix: '/api' });
  }

  origin = (await server.listen({ host: '127.0.0.1', port })).replace(/\/$/, '');

  return Object.assign(Object.create(world) as World, {
    accounts: signInData(),
    requests,
    reset() {
      state = createState();
      world.sessions.clear();
      world.faults.clear();
      world.stream.silence(false);
      world.stream.drop();
      requests.length = 0;
      mails.length = 0;
    },
    async close() {
      world.stream.drop();
      await server.close();
    },
  });
}

function signInData(): Backend['accounts'] {
  const entries = Object.entries(seedAccounts()).map(([name, { user, password }]) => [
    name,
    { id: user.id, email: user.email, password: password ?? '' },
  ]);
  return Object.fromEntries(entries) as Backend['accounts'];
}

/** Clients name the type of a body even when they send none. */
function acceptEmptyBodies(server: FastifyInstance): void {
  const parse = server.getDefaultJsonParser('error', 'error');
  server.removeContentTypeParser('application/json');
  server.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) =>
    body === '' ? done(null, undefined) : parse(request, String(body), done),
  );
}

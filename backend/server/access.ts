import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Account } from '../records/account';
import { notSignedIn, refuse } from './refusal';
import { sessionKeyOf } from './sessionCookies';
import type { Session } from './sessions';
import { accountById, type World } from './world';

declare module 'fastify' {
  interface FastifyRequest {
    session: Session | null;
    account: Account | null;
  }
  interface FastifyContextConfig {
    /** Open to guests too. */
    guest?: boolean;
  }
}

const READING = ['GET', 'HEAD', 'OPTIONS'];

function bearerOf(request: FastifyRequest): string | undefined {
  const header = request.headers.authorization;
  if (header?.startsWith('Bearer ')) return header.slice('Bearer '.length);
  // Browsers cannot set headers on a websocket; they offer the token as a protocol instead.
  const [kind, token] = (request.headers['sec-websocket-protocol'] ?? '').split(/,\s*/);
  return kind === 'bearer' ? token : undefined;
}

function findSession(request: FastifyRequest, { sessions }: World): Session | undefined {
  const bearer = bearerOf(request);
  if (bearer) return sessions.byAccessToken(bearer);
  const key = request.headers['x-sessionid'] ?? sessionKeyOf(request);
  const session = typeof key === 'string' ? sessions.byKey(key) : undefined;
  const csrf = request.headers['x-csrftoken'];
  return csrf && session && csrf !== session.csrf ? undefined : session;
}

/** Every endpoint below the API asks for a valid session unless it says otherwise. */
export function attachAccess(server: FastifyInstance, world: World): void {
  server.decorateRequest('session', null);
  server.decorateRequest('account', null);

  server.addHook('preHandler', async (request) => {
    if (!request.url.startsWith('/api/') || request.is404) return;
    const session = findSession(request, world);
    const account = session && accountById(world, session.userId);
    if (session && account) {
      session.lastActivity = new Date();
      request.session = session;
      request.account = account;
    }
    if (request.routeOptions.config.guest) return;
    const { user } = me(request);
    const changes = !READING.includes(request.method) && !request.url.startsWith('/api/auth/');
    if (user.state === 'suspended' && changes) {
      refuse('ACCOUNT_SUSPENDED', 'Your account was suspended');
    }
  });
}

/** The person who sent the request. */
export function me(request: FastifyRequest): Account {
  return request.account ?? notSignedIn();
}

/** The person named by the path, who must be the one who asks. */
export function meInPath(request: FastifyRequest): Account {
  const account = me(request);
  const { id } = request.params as { id?: string };
  if (id !== String(account.user.id)) {
    refuse('permission_denied', 'You do not have permission to perform this action.');
  }
  return account;
}

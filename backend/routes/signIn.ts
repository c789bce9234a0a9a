import type { FastifyReply, FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { TokenPair } from '@/core/records/session';
import type { Account } from '../account';
import { notSignedIn, read, refuse } from '../refusal';
import { setSessionCookies } from '../sessionCookies';
import { accountByEmail, type World } from '../world';
import type { Family } from '.';

const text = z.string().min(1, 'This field may not be blank.');
const credentials = z.object({
  email: z.email('Enter a valid email address.'),
  password: text,
  client_id: text,
  activate: z.boolean().optional(),
});

export const signInRoutes: Family = (api, world) => {
  api.post('/auth/signin/', { config: { guest: true } }, async (request, reply) => {
    const { email, password, activate } = read(credentials, request.body);
    const account = accountByEmail(world, email);
    if (!account) refuse('invalid_credentials', 'No account was found with this email address.');
    if (account.password !== password) {
      refuse('INCORRECT_PASSWORD_IF_EMAIL_EXIST', 'The password is incorrect. Please try again.');
    }
    passLock(account, activate);
    return signIn(world, account, request, reply);
  });

  api.post('/auth/token-refresh/', { config: { guest: true } }, async (request) => {
    const { refresh_token } = read(z.object({ refresh_token: text, client_id: text }), request.body);
    const session = world.sessions.byRefreshToken(refresh_token);
    return session ? world.sessions.issueTokens(session) : notSignedIn();
  });
};

function passLock(account: Account, activate = false): void {
  const { lock } = account;
  if (lock?.code === 'LOCKED_USER_ERROR') {
    refuse(lock.code, 'Your account has been locked.', { reason_code: lock.reason });
  }
  if (lock?.code === 'permission_denied') refuse(lock.code, 'You are already signed in.');
  if (lock && !activate) refuse(lock.code, 'Your account has been deactivated.');
  account.lock = null;
}

/** Opens a session that the phone carries as tokens and a browser as cookies as well. */
export function signIn(
  world: World,
  account: Account,
  request: FastifyRequest,
  reply: FastifyReply,
): TokenPair {
  const device = request.headers['user-agent'] ?? 'Unknown device';
  const session = world.sessions.start(account.user.id, device, request.ip);
  setSessionCookies(reply, session);
  return world.sessions.issueTokens(session);
}

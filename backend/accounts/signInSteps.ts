import type { FastifyReply, FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { TokenPair, TwoFactorChallenge } from '@/core/records/session';
import type { Account } from '../records/account';
import { deviceName } from '../server/deviceName';
import { jsonWebToken } from '../server/jsonWebToken';
import { refuse, validate } from '../server/refusal';
import { setSessionCookies } from '../server/sessionCookies';
import type { World } from '../server/world';

/** Names the order that somebody has written before signing in. */
const guestOrder = z.object({ front_order_id: z.string().max(100).nullish() });

/** Refuses an account that may not sign in; `activate` brings a deactivated one back. */
export function checkLock(account: Account, activate = false): void {
  const { lock } = account;
  if (lock?.code === 'LOCKED_USER_ERROR') {
    refuse(lock.code, 'Your account has been locked.', { reason_code: lock.reason });
  }
  if (lock?.code === 'permission_denied') refuse(lock.code, 'You are already signed in.');
  if (lock && !activate) refuse(lock.code, 'Your account has been deactivated.');
  account.lock = null;
}

/** Opens a session, which a phone carries as tokens and a browser as cookies as well. */
export function openSession(
  world: World,
  account: Account,
  request: FastifyRequest,
  reply: FastifyReply,
): TokenPair {
  const device = deviceName(request.headers['user-agent']);
  const session = world.sessions.start(account.user.id, device, request.ip);
  setSessionCookies(reply, session);
  return world.sessions.issueTokens(session);
}

function maskedPhone({ info }: Account): string | undefined {
  return info.phone.find(({ confirmed }) => confirmed)?.value.replace(/\d(?=\d{3})/g, '*');
}

/** The answer to right credentials: tokens, or the question for a second factor. */
export function enter(
  world: World,
  account: Account,
  request: FastifyRequest,
  reply: FastifyReply,
): TokenPair | TwoFactorChallenge {
  const userId = account.user.id;
  const { front_order_id } = validate(guestOrder, request.body);
  if (front_order_id) world.state.guestOrders.set(front_order_id, userId);
  if (!account.twoFactor) return openSession(world, account, request, reply);
  const challenge = jsonWebToken({ user: userId, phone: maskedPhone(account), at: Date.now() });
  return {
    token: world.state.challenges.issue({ userId }, challenge),
    is_sms_otp_allow: account.twoFactor.smsAllowed,
  };
}

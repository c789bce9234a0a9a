import type { FastifyRequest } from 'fastify';
import type { Account } from '../records/account';
import { LOOPBACK } from '../server/loopback';
import type { World } from '../server/world';
import { randomCode } from './oneTimeCodes';

export const SECONDS_TO_NEXT_SMS = 30;

/** The address of the app that sent the request, for the links in its e-mails. */
function appOrigin({ headers }: FastifyRequest, world: World): string {
  const caller = headers.origin ?? headers.referer ?? '';
  return LOOPBACK.exec(caller)?.[0] ?? world.origin;
}

export function mailVerification(
  world: World,
  request: FastifyRequest,
  account: Account,
  email: string,
): void {
  const token = world.state.emailLinks.issue({ userId: account.user.id, email });
  world.mails.push({
    to: email,
    subject: 'Confirm your email address',
    link: `${appOrigin(request, world)}/auth/login?email_token=${token}`,
  });
}

export function mailPasswordLink(world: World, request: FastifyRequest, account: Account): void {
  const token = world.state.passwordLinks.issue({ userId: account.user.id });
  world.mails.push({
    to: account.user.email,
    subject: 'Set a new password',
    link: `${appOrigin(request, world)}/auth/change-password?email_token=${token}`,
  });
}

/** Sends a code by SMS or e-mail; it takes the place of an earlier one. */
export function sendCode(world: World, to: string, digits: number): void {
  const code = randomCode(digits);
  world.state.sentCodes.set(to, code);
  world.mails.push({ to, subject: `Your code is ${code}`, code });
}

/** Whether this is the code that was sent there last. It works only once. */
export function takeCode({ state }: World, to: string, code: string): boolean {
  const matches = state.sentCodes.get(to) === code;
  if (matches) state.sentCodes.delete(to);
  return matches;
}

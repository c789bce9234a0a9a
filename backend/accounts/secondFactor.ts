import { z } from 'zod';
import type { Account } from '../records/account';
import { meInPath } from '../server/access';
import { requireCheck } from '../server/checks';
import type { Endpoints } from '../server/endpoints';
import { text } from '../server/fields';
import { refuse, validate } from '../server/refusal';
import { accountById, type World } from '../server/world';
import { SECONDS_TO_NEXT_SMS, sendCode, takeCode } from './mail';
import { isAuthenticatorCode, newAuthenticatorKey } from './oneTimeCodes';
import { openSession } from './signInSteps';

const SMS_DIGITS = 6;

const challenge = z.object({ token: text });
const answer = challenge.extend({ otp: text });
const confirmation = z.object({ secret_key: z.string().regex(/^[A-Z2-7]{16,}$/), otp: text });
const guest = { config: { guest: true } };

function smsTarget({ info, user }: Account): string {
  return info.phone.find(({ confirmed }) => confirmed)?.value ?? user.email;
}

function challenged(world: World, token: string): Account {
  const open = world.state.challenges.read(token);
  const account = open && accountById(world, open.userId);
  return account ?? refuse('challenge_expired', 'This sign-in has expired. Please sign in again.');
}

function setUp(account: Account, secret_key: string) {
  const { user } = account;
  (account.newTwoFactorKeys ??= []).push(secret_key);
  const label = encodeURIComponent(`Quorvel:${user.email}`);
  const secret_key_link = `otpauth://totp/${label}?secret=${secret_key}&issuer=Quorvel`;
  return { secret_key, secret_key_link };
}

export const secondFactorRoutes: Endpoints = (api, world) => {
  api.post('/auth/signin/two-factor/', guest, async (request, reply) => {
    const { token, otp } = validate(answer, request.body);
    const account = challenged(world, token);
    const { twoFactor } = account;
    const isRight =
      (twoFactor && isAuthenticatorCode(twoFactor.key, otp)) ||
      takeCode(world, smsTarget(account), otp);
    if (!isRight) refuse('invalid_otp', 'The verification code is incorrect.');
    world.state.challenges.take(token);
    return openSession(world, account, request, reply);
  });

  api.post('/auth/login/two-factor/sms/', guest, async (request) => {
    const account = challenged(world, validate(challenge, request.body).token);
    if (!account.twoFactor?.smsAllowed) {
      refuse('sms_not_allowed', 'Codes by SMS are not available for this account.');
    }
    sendCode(world, smsTarget(account), SMS_DIGITS);
    return { seconds_to_next_sending: SECONDS_TO_NEXT_SMS };
  });

  // A new key counts from the moment on which its first code was confirmed.
  api.put('/auth/:id/two-factor-enable/', async (request) => {
    requireCheck(world, request, 'two_factor_auth');
    return setUp(meInPath(request), newAuthenticatorKey());
  });

  api.post('/auth/:id/two-factor-info/', async (request) => {
    requireCheck(world, request, 'two_factor_auth');
    const account = meInPath(request);
    return setUp(account, account.twoFactor?.key ?? newAuthenticatorKey());
  });

  api.post('/auth/:id/two-factor-enable/', async (request) => {
    const { secret_key, otp } = validate(confirmation, request.body);
    const account = meInPath(request);
    const { newTwoFactorKeys = [], twoFactor } = account;
    const isOwnKey = [...newTwoFactorKeys, twoFactor?.key].includes(secret_key);
    if (!isOwnKey || !isAuthenticatorCode(secret_key, otp)) {
      refuse('invalid_otp', 'The confirmation code is incorrect.');
    }
    delete account.newTwoFactorKeys;
    const smsAllowed = account.info.phone.some(({ confirmed }) => confirmed);
    account.twoFactor = { key: secret_key, smsAllowed };
    return {};
  });

  api.put('/auth/:id/two-factor-disable/', async (request) => {
    requireCheck(world, request, 'two_factor_auth');
    meInPath(request).twoFactor = null;
    return {};
  });
};

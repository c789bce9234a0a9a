import { z } from 'zod';
import type { Endpoints } from '../server/endpoints';
import { email, newPassword, text } from '../server/fields';
import { notSignedIn, refuse, validate } from '../server/refusal';
import { accountByEmail } from '../server/world';
import { mailVerification } from './mail';
import { newAccount } from './newAccount';
import { checkLock, enter } from './signInSteps';

const credentials = z.object({
  email,
  password: text,
  client_id: text,
  device_token: z.string().nullish(),
  g_recaptcha_response: text.optional(),
  activate: z.boolean().optional(),
});
const signUp = credentials.extend({
  password: newPassword,
  role: z.enum(['customer', 'applicant']),
});
const refresh = z.object({ refresh_token: text, client_id: text });

const guest = { config: { guest: true } };

export const signInRoutes: Endpoints = (api, world) => {
  api.post('/auth/signin/', guest, async (request, reply) => {
    const { email, password, activate } = validate(credentials, request.body);
    const account = accountByEmail(world, email);
    if (!account) refuse('invalid_credentials', 'No account was found with this email address.');
    // A browser that lost its tokens still has the session of this account.
    const isSignedIn = request.session?.userId === account.user.id;
    if (isSignedIn && !request.headers.authorization) {
      refuse('permission_denied', 'You are already signed in.');
    }
    if (account.password !== password) {
      refuse('INCORRECT_PASSWORD_IF_EMAIL_EXIST', 'The password is incorrect. Please try again.');
    }
    checkLock(account, activate);
    return enter(world, account, request, reply);
  });

  api.post('/auth/signup/', guest, async (request, reply) => {
    const { email, password, role, activate } = validate(signUp, request.body);
    const known = accountByEmail(world, email);
    if (known) {
      if (known.password !== password) {
        refuse('INCORRECT_PASSWORD_IF_EMAIL_EXIST', 'An account with this email already exists.');
      }
      checkLock(known, activate);
      return { ...enter(world, known, request, reply), new_user: false };
    }
    const account = newAccount({ id: world.state.newId(), role, email, password });
    world.state.accounts.push(account);
    mailVerification(world, request, account, email);
    return { ...enter(world, account, request, reply), new_user: true };
  });

  api.post('/auth/token-refresh/', guest, async (request) => {
    const session = world.sessions.byRefreshToken(validate(refresh, request.body).refresh_token);
    return session ? world.sessions.issueTokens(session) : notSignedIn();
  });
};

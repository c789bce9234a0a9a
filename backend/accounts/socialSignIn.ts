import { z } from 'zod';
import type { SocialProvider } from '@/core/records/session';
import type { Account, LinkedAccount } from '../records/account';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { text } from '../server/fields';
import { refuse, validate } from '../server/refusal';
import { accountByEmail, type World } from '../server/world';
import { newAccount } from './newAccount';
import { readProviderToken, type Identity } from './providerToken';
import { checkLock, enter } from './signInSteps';

const providers = z.object({ provider: z.enum(['google-oauth2', 'facebook', 'apple-id']) });
const names = { first_name: z.string().optional(), last_name: z.string().optional() };
const link = z.object({ access_token: text, ...names });
const signIn = link.extend({
  client_id: text,
  role: z.enum(['customer', 'applicant']),
  activate: z.boolean().optional(),
  /** Lets a new account sign in by e-mail too. */
  password: text.optional(),
});

function linkedAccount(person: Identity, given: z.infer<typeof link>): LinkedAccount {
  const { email, first_name, last_name } = person;
  return {
    email,
    first_name: given.first_name ?? first_name,
    last_name: given.last_name ?? last_name,
    avatar: null,
  };
}

function accountOf({ state }: World, provider: SocialProvider, email: string): Account | undefined {
  return state.accounts.find(({ socials }) => socials[provider]?.email === email);
}

export const socialSignInRoutes: Endpoints = (api, world) => {
  const guest = { config: { guest: true } };

  api.post('/social/auth/signin/:provider/', guest, async (request, reply) => {
    const { provider } = validate(providers, request.params);
    const body = validate(signIn, request.body);
    const person = linkedAccount(readProviderToken(provider, body.access_token), body);
    const { email, first_name, last_name } = person;
    const known = accountOf(world, provider, email) ?? accountByEmail(world, email);
    if (known) {
      checkLock(known, body.activate);
      known.socials[provider] ??= person;
      return { ...enter(world, known, request, reply), is_new: false };
    }
    const account = newAccount({
      id: world.state.newId(),
      role: body.role,
      email,
      password: body.password ?? null,
      firstName: first_name,
      lastName: last_name,
      state: 'active',
    });
    account.socials[provider] = person;
    world.state.accounts.push(account);
    return { ...enter(world, account, request, reply), is_new: true };
  });

  api.get('/social/auth/socials/', async (request) => ({ social_accounts: me(request).socials }));

  api.post('/social/auth/link/:provider/', async (request) => {
    const { provider } = validate(providers, request.params);
    const body = validate(link, request.body);
    const person = linkedAccount(readProviderToken(provider, body.access_token), body);
    const owner = accountOf(world, provider, person.email);
    if (owner && owner !== me(request)) {
      refuse('social_account_in_use', 'This social account is linked to another user.');
    }
    me(request).socials[provider] = person;
    return { social_accounts: me(request).socials };
  });

  api.post('/social/auth/disconnect/:provider/', async (request) => {
    const account = me(request);
    const others = Object.keys(account.socials).length > 1;
    if (account.password === null && !others) {
      refuse('last_sign_in_method', 'Set a password before you unlink your last social account.');
    }
    delete account.socials[validate(providers, request.params).provider];
    return {};
  });
};

import path from 'node:path';
import serveFiles from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import type { SocialProvider } from '@/core/records/session';
import { authenticatorCode } from '../accounts/oneTimeCodes';
import { providerToken } from '../accounts/providerToken';
import { gateways } from '../money/gateways/depositRoutes';
import { testCards } from '../money/gateways/testCards';
import { canSee } from '../orders/access';
import type { Account } from '../records/account';
import { email, text } from '../server/fields';
import { notFound, validate } from '../server/refusal';
import { accountById, type World } from '../server/world';
import { type DevEvent, devEvents } from './events';

const SHOWN_ORDERS = 50;
const PROVIDERS: Record<string, SocialProvider> = {
  google: 'google-oauth2',
  facebook: 'facebook',
  apple: 'apple-id',
};

const switches = z.record(z.string(), z.unknown());
const target = z.object({ userId: z.int(), orderId: z.int().optional() });
const person = z.object({ email, first_name: text, last_name: text.optional() });

/** What the authenticator app shows, also while it is being set up. */
function codeOf({ newTwoFactorKeys, twoFactor }: Pick<Account, 'newTwoFactorKeys' | 'twoFactor'>) {
  const key = newTwoFactorKeys?.at(-1) ?? twoFactor?.key;
  return key && authenticatorCode(key);
}

/** Pages and services for development; they exist in this server only. */
export async function devPages(server: FastifyInstance, world: World): Promise<void> {
  await server.register(serveFiles, { root: path.join(__dirname, 'public') });

  server.get('/overview', async () => ({
    phones: world.phones,
    accounts: world.state.accounts.map(({ user, password, lock, ...account }) => ({
      id: user.id,
      email: user.email,
      role: user.role,
      state: lock?.code ?? user.state,
      password,
      code: codeOf(account),
      connections: world.stream.connections(user.id),
    })),
    mails: world.mails,
    testCards,
    remoteConfig: world.state.remoteConfig,
    choices: { deposit_gateway: gateways.map(({ value }) => value) },
    flags: world.state.featureFlags,
    events: Object.entries(devEvents).map(([name, { happen: _happen, ...event }]) => ({
      name,
      ...event,
    })),
  }));

  /** The open orders of a user, for the events that happen to one of them. */
  server.get('/orders/:userId', async (request) => {
    const { userId } = request.params as { userId: string };
    const account = accountById(world, Number(userId)) ?? notFound('This user');
    return world.state.orders
      .filter(({ status }) => ['BIDDING', 'IN_PROGRESS'].includes(status))
      .filter((row) => canSee(world, account, row))
      .slice(0, SHOWN_ORDERS)
      .map(({ id, topic, status }) => ({ id, topic, status }));
  });

  server.get('/remote-config', async () => world.state.remoteConfig);

  server.put('/remote-config', async (request) =>
    Object.assign(world.state.remoteConfig, validate(switches, request.body)),
  );

  /** The format of the feature-flag service. */
  server.get('/flags/api/features/:key', async () => ({
    status: 200,
    features: Object.fromEntries(
      Object.entries(world.state.featureFlags).map(([key, value]) => [
        key,
        { defaultValue: value },
      ]),
    ),
    dateUpdated: new Date().toISOString(),
  }));

  server.put('/flags', async (request) =>
    Object.assign(world.state.featureFlags, validate(switches, request.body)),
  );

  server.post('/events/:name', async (request) => {
    const events: Partial<Record<string, DevEvent>> = devEvents;
    const event = events[(request.params as { name: string }).name] ?? notFound('This event');
    const { userId, orderId } = validate(target, request.body);
    event.happen(world, accountById(world, userId) ?? notFound('This user'), orderId);
    return {};
  });

  server.post('/expire-tokens', async () => {
    world.sessions.expireTokens();
    return {};
  });

  server.post('/reset', async () => {
    world.reset();
    return {};
  });

  server.get('/provider/:provider', (request, reply) => {
    if (!PROVIDERS[(request.params as { provider: string }).provider]) notFound('This provider');
    return reply.sendFile('provider.html');
  });

  server.post('/provider/:provider/token', async (request) => {
    const { provider } = request.params as { provider: string };
    const wireName = PROVIDERS[provider] ?? notFound('This provider');
    return { access_token: providerToken(wireName, validate(person, request.body)) };
  });

  server.get('/captcha', (_request, reply) => reply.sendFile('captcha.html'));
}

import { z } from 'zod';
import type { SavedCard } from '@/core/records/billing';
import { me } from '../server/access';
import { text } from '../server/fields';
import { read } from '../server/refusal';
import { byId } from '../server/world';
import type { Family } from '../server/family';

const gatewayPath = z.object({ gateway: text });
const newCard = z.object({
  request_id: text,
  card_type: z.string().optional(),
  card_hash: z.string().regex(/^[\da-f]{64}$/i),
  card: z.string().regex(/^[\d*]+$/),
});

/** The cards that the deposit gateways remember. */
export const cardRoutes: Family = (api, world) => {
  api.get('/billing/payment/:gateway/accounts/', async (request) => {
    const { gateway } = read(gatewayPath, request.params);
    return me(request).cards.filter((card) => card.gateway === gateway);
  });

  api.delete('/billing/payment/:gateway/accounts/:id/', async (request) => {
    const account = me(request);
    const card = byId(account.cards, request.params, 'This card');
    account.cards = account.cards.filter((other) => other !== card);
    return {};
  });

  api.post('/billing/payment/:gateway/add-account/', async (request) => {
    const { user } = me(request);
    world.state.announcedCards.set(user.id, read(newCard, request.body));
    const payload = { success: true, data: { form_url: `${world.origin}/billing/card-form` } };
    world.stream.send(user.id, { stream: 'add_payment_account_request', payload });
    return {};
  });

  api.get('/billing/payment/:gateway/add-account/callback/', async (request) => {
    const { gateway } = read(gatewayPath, request.params);
    const { exp = '' } = request.query as { exp?: string };
    const { user, cards } = me(request);
    const { announcedCards } = world.state;
    const added = announcedCards.get(user.id);
    announcedCards.delete(user.id);
    const id = world.state.newId();
    const data: SavedCard | undefined = added && {
      id,
      billing_id: `card-${id}`,
      card: added.card,
      card_type: added.card_type ?? '',
      exp,
    };
    if (data) cards.push({ ...data, gateway });
    const payload = { success: data !== undefined, data };
    world.stream.send(user.id, { stream: 'add_payment_account_callback', payload });
    return {};
  });
};

import { randomUUID } from 'node:crypto';
import { z } from 'zod';
import type { SavedCard } from '@/core/records/billing';
import { me } from '../../server/access';
import type { Endpoints } from '../../server/endpoints';
import { text } from '../../server/fields';
import { validate } from '../../server/refusal';
import { byId } from '../../server/world';

const gatewayPath = z.object({ gateway: text });
const newCard = z.object({
  request_id: text,
  card_type: z.string().optional(),
  card_hash: z.string().regex(/^[\da-f]{64}$/i),
  card: z.string().regex(/^[\d*]+$/),
});
/** What the gateway's page says of a card that it has taken. */
const registration = z.object({ response: z.literal('1'), request_id: text, exp: text });

/** Only the last four digits leave the server. */
const shown = ({ card, ...rest }: SavedCard): SavedCard => ({
  ...rest,
  card: `****${/\d{0,4}$/.exec(card)?.[0]}`,
});

/** The cards that the deposit gateways remember. */
export const cardRoutes: Endpoints = (api, world) => {
  api.get('/billing/payment/:gateway/accounts/', async (request) => {
    const { gateway } = validate(gatewayPath, request.params);
    return me(request)
      .cards.filter((card) => card.gateway === gateway)
      .map(shown);
  });

  api.delete('/billing/payment/:gateway/accounts/:id/', async (request) => {
    const account = me(request);
    const card = byId(account.cards, request.params, 'This card');
    account.cards = account.cards.filter((other) => other !== card);
    return {};
  });

  api.post('/billing/payment/:gateway/add-account/', async (request) => {
    const { gateway } = validate(gatewayPath, request.params);
    const { user } = me(request);
    const card = validate(newCard, request.body);
    world.state.announcedCards.set(user.id, card);
    const form_url = `${world.origin}/billing/register/${gateway}/${randomUUID()}`;
    const payload = { success: true, request_id: card.request_id, data: { form_url } };
    world.stream.send(user.id, { stream: 'add_payment_account_request', payload });
    return {};
  });

  api.get('/billing/payment/:gateway/add-account/callback/', async (request) => {
    const { gateway } = validate(gatewayPath, request.params);
    const { data: answer } = registration.safeParse(request.query);
    const { user, cards } = me(request);
    const { announcedCards } = world.state;
    const added = answer && announcedCards.get(user.id);
    announcedCards.delete(user.id);
    const id = world.state.newId();
    const data: SavedCard | undefined = added && {
      id,
      billing_id: `card-${id}`,
      card: added.card,
      card_type: added.card_type ?? '',
      exp: answer.exp,
    };
    if (data) cards.push({ ...data, gateway });
    const payload = {
      success: data !== undefined,
      request_id: answer?.request_id,
      data: data && shown(data),
    };
    world.stream.send(user.id, { stream: 'add_payment_account_callback', payload });
    return {};
  });
};

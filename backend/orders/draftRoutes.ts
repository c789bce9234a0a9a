import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import { subjectId } from '../accounts/stats';
import type { Account } from '../records/account';
import type { OrderRow, Paper } from '../records/order';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { notFound, refuse, refuseField, validate } from '../server/refusal';
import { ownOrder } from './access';
import { announceOrder } from './announce';
import { sendBadges } from './badges';
import { setStatus } from './changes';
import { fromQuery, readPaper } from './drafts';
import { EMPTY_PAPER, newDraft } from './newOrder';
import { orderView } from './orderView';
import { priceOf, quote, usableCode } from './promocodes';
import { checkDeadline } from './rules/deadline';
import { totalOf } from './rules/price';

const DAY_MS = 86_400_000;
const RECENT_SUBJECTS = 5;

const guestOrder = z.object({ front_order_id: z.string().max(100).optional() });
const inThreeDays = () => new Date(Date.now() + 3 * DAY_MS).toISOString();

/** Creates, changes, prices and places drafts. */
export const draftRoutes: Endpoints = (api, world) => {
  const guest = { config: { guest: true } };

  const customer = (request: FastifyRequest): Account => {
    const account = me(request);
    if (account.user.role === 'customer') return account;
    return refuse('permission_denied', 'Only customers can place orders.');
  };

  const ownDraft = (request: FastifyRequest): OrderRow => {
    const row = ownOrder(world, request);
    return row.status === 'DRAFT' ? row : notFound('This draft');
  };

  const checkPrivacy = ({ settings }: Account, { is_private }: Partial<Paper>) => {
    if (is_private && !settings.available_private_order) {
      refuseField('is_private', 'Private orders are not available to you yet.');
    }
  };

  /** A guest's order belongs to the account that signed in with it. */
  const claim = ({ user }: Account, body: unknown) => {
    const { front_order_id: id } = validate(guestOrder, body);
    if (!id) return;
    const owner = world.state.guestOrders.get(id);
    if (owner !== undefined && owner !== user.id) {
      refuse('permission_denied', 'This order was prepared for another account.');
    }
    world.state.guestOrders.set(id, user.id);
  };

  api.post('/order/draft/create/', async (request) => {
    const account = customer(request);
    claim(account, request.body);
    const start = { ...EMPTY_PAPER, deadline: inThreeDays() };
    const paper = readPaper(world, request.body, start);
    checkPrivacy(account, paper);
    const row = newDraft(world.state.newId(), account.user.id, paper);
    world.state.orders.unshift(row);
    sendBadges(world, account);
    return orderView(world, account, row);
  });

  api.patch('/order/draft/update/:id/', async (request) => {
    const row = ownDraft(request);
    const paper = readPaper(world, request.body, row);
    checkPrivacy(me(request), paper);
    Object.assign(row, paper);
    return orderView(world, me(request), row);
  });

  api.delete('/order/draft/discard/:id/', async (request) => {
    const draft = ownDraft(request);
    world.state.orders = world.state.orders.filter((row) => row !== draft);
    sendBadges(world, me(request));
    return {};
  });

  api.put('/order/bidding/create/:id/', async (request) => {
    const account = customer(request);
    const row = ownOrder(world, request);
    // The app sends this request again when the reply was lost, but the order is placed only once.
    if (row.status === 'BIDDING') return orderView(world, account, row);
    if (row.status !== 'DRAFT') refuse('not_a_draft', 'This order has been placed already.');
    if (!row.quantity) refuseField('quantity', 'Enter a size.');
    checkDeadline(row.deadline);
    const { id } = account.user;
    row.promocode = usableCode(world, id, row.promocode)?.promocode ?? null;
    row.placed = { date: new Date().toISOString(), ...quote(world, id, row) };
    setStatus(row, account, 'BIDDING');
    const subject = subjectId(row);
    if (subject) {
      const others = account.recentSubjects.filter((recent) => recent !== subject);
      account.recentSubjects = [subject, ...others].slice(0, RECENT_SUBJECTS);
    }
    announceOrder(world, row, 'begins');
    return orderView(world, account, row);
  });

  api.post('/order/:id/duplicate/', async (request) => {
    const account = customer(request);
    const { id: _id, ...row } = ownOrder(world, request);
    const fresh = { deadline: inThreeDays(), for_final_date: null, promocode: null };
    const draft = newDraft(world.state.newId(), account.user.id, { ...row, ...fresh });
    world.state.orders.unshift(draft);
    sendBadges(world, account);
    return orderView(world, account, draft);
  });

  const price = (request: FastifyRequest, input: unknown) => {
    const start = { ...EMPTY_PAPER, deadline: inThreeDays() };
    const quoted = quote(world, request.account?.user.id, readPaper(world, input, start));
    return { ...quoted, price: totalOf(quoted) };
  };
  api.post('/order/get_price/', async (request) => price(request, request.body));
  api.get('/pricing/calculate/', guest, async (request) =>
    price(request, fromQuery(request.query)),
  );

  api.post('/order/:id/set-price-manually/', async (request) => {
    const row = ownOrder(world, request);
    const { price: budget } = validate(z.object({ price: z.int() }), request.body);
    if (!['DRAFT', 'BIDDING'].includes(row.status)) {
      refuse('order_closed', 'The budget can only be changed while writers bid.');
    }
    if (budget < 500 || budget > 1_000_000) {
      refuseField('price', 'Enter a budget between $5 and $10000.');
    }
    row.budget = budget;
    if (row.status === 'BIDDING') announceOrder(world, row);
    return { price: priceOf(world, row).price };
  });
};

import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import type { OrderBid } from '@/core/records/bid';
import { experienceIn, subjectId } from '../accounts/stats';
import { profileFor } from '../accounts/writers';
import type { Account } from '../records/account';
import type { BidRow } from '../records/bid';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { page } from '../server/paging';
import { notFound, refuse, validate } from '../server/refusal';
import { accountById, byId } from '../server/world';
import { bidOf, inviteOf, ownOrder } from './access';
import { tellOrder } from './announce';
import { announceBid, bidBadges, bidFor, inviteFor, tellCustomer } from './bids';
import { announceInvite, inviteWriter } from './invites';
import { matches } from './search';

const executor = z.object({ executor: z.int() });
const invitations = z.object({ executor: z.int(), orders: z.array(z.int()).min(1).max(100) });
const listQuery = z.object({
  shortlisted: z.enum(['true', 'false']).default('false'),
  ordering: z.string().default('rating'),
  search: z.string().default(''),
});

type Sorted = Pick<OrderBid, 'executor' | 'price' | 'create_date'>;
/** The value by which bids are sorted, the highest first. */
type Weight = (row: Sorted, subject: number | undefined) => number;
const rating: Weight = ({ executor: { stats } }) => stats.rating ?? 0;
const latest: Weight = ({ create_date }) => Date.parse(create_date ?? '') || 0;
const ORDERINGS: Record<string, Weight> = {
  rating,
  mostrelevant: ({ executor: writer }, subject) => experienceIn(writer, subject),
  price: ({ price = 0 }) => -price,
  '-price': ({ price = 0 }) => price,
};

/** What customers see of the bids on their orders, and what they do with them. */
export const bidRoutes: Endpoints = (api, world) => {
  /** The bids on the orders of the customer who asks. */
  const received = (request: FastifyRequest): BidRow[] => {
    const { id } = me(request).user;
    const orders = world.state.orders.filter(({ customerId }) => customerId === id);
    return world.state.bids.filter(({ order_id }) => orders.some((order) => order.id === order_id));
  };
  const writerIn = (id: number): Account => {
    const account = accountById(world, id);
    return account?.user.role === 'writer' ? account : notFound('This writer');
  };

  const markRead = (bid: BidRow) => {
    if (bid.read) return;
    bid.read = true;
    announceBid(world, bid, 'edit');
  };

  const list = (request: FastifyRequest, rows: (orderId: number) => Sorted[]) => {
    const order = ownOrder(world, request);
    const { ordering, search } = validate(listQuery, request.query);
    const weight = ORDERINGS[ordering] ?? latest;
    const subject = subjectId(order);
    const found = rows(order.id)
      .filter(({ executor: writer }) => matches(search, writer.nickname, writer.id))
      .sort((one, other) => weight(other, subject) - weight(one, subject));
    return { ...page(found, request.query), badges: bidBadges(world, order.id) };
  };

  api.get('/order/customer/:id/bids/', async (request) => {
    const { shortlisted } = validate(listQuery, request.query);
    return list(request, (orderId) =>
      world.state.bids
        .filter(({ order_id }) => order_id === orderId)
        .filter((bid) => shortlisted === 'false' || bid.shortlisted)
        .map((bid) => bidFor(world, me(request), bid)),
    );
  });

  api.get('/order/bid/:id/invites/', async (request) =>
    list(request, (orderId) =>
      world.state.invites
        .filter(({ order_id }) => order_id === orderId)
        .map((invite) => inviteFor(world, me(request), invite)),
    ),
  );

  api.get('/order/writer/:orderId/profile/:writerId/', async (request) => {
    const { orderId, writerId } = request.params as { orderId: string; writerId: string };
    const order = ownOrder(world, request, orderId);
    const customer = me(request);
    const bid = bidOf(world, Number(writerId), order.id);
    // Somebody who is invited has a profile before there is a bid.
    if (!bid) return profileFor(world, customer, writerIn(Number(writerId)));
    // The app marks only the bids of writers who were not invited as read.
    if (inviteOf(world, bid.writerId, bid.order_id)) markRead(bid);
    const { cancel_status, ...seen } = bidFor(world, customer, bid);
    const profile = profileFor(world, customer, writerIn(bid.writerId));
    return { ...profile, bid: { ...seen, canceled_status: cancel_status } };
  });

  for (const [action, shortlisted] of [
    ['do_shortlisted', true],
    ['remove_shortlisted', false],
  ] as const) {
    api.post(`/order/customer/:id/${action}/`, async (request) => {
      const bid = byId(received(request), request.params, 'This bid');
      bid.shortlisted = shortlisted;
      tellCustomer(world, bid, 'bid_badge');
      return { shortlisted };
    });
  }

  api.post('/order/bid/:id/invite/', async (request) => {
    const order = ownOrder(world, request);
    inviteWriter(world, order, writerIn(validate(executor, request.body).executor));
    return {};
  });

  api.post('/order/bid/invite_more/', async (request) => {
    const body = validate(invitations, request.body);
    const writer = writerIn(body.executor);
    const orders = body.orders.map((id) => ownOrder(world, request, id));
    for (const order of orders) inviteWriter(world, order, writer);
    return {};
  });

  api.post('/order/bid/:id/uninvite/', async (request) => {
    const order = ownOrder(world, request);
    const writer = writerIn(validate(executor, request.body).executor);
    const invite = inviteOf(world, writer.user.id, order.id);
    if (!invite) notFound('This invitation');
    if (invite.state === 'CANCELED') return {};
    if (invite.state !== 'OPENED') refuse('invite_closed', 'The writer has already answered.');
    invite.state = 'CANCELED';
    announceInvite(world, order, invite);
    tellOrder(world, writer, order, 'ends');
    return {};
  });

  api.put('/order/bid/:id/read/', async (request) => {
    markRead(byId(received(request), request.params, 'This bid'));
    return { read: true };
  });
};

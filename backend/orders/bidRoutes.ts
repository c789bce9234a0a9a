import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import { me } from '../server/access';
import type { Bid } from '../records/bid';
import { bidFor } from './bid';
import { sendBadges } from '../money/changes';
import { notFound, read } from '../server/refusal';
import { accountById, byId } from '../server/world';
import { profileFor } from '../writers/writers';
import type { Family } from '../server/family';

const invitation = z.object({ executor: z.int() });

export const bidRoutes: Family = (api, world) => {
  /** The bids on the orders of the customer who asks. */
  const received = (request: FastifyRequest): Bid[] => {
    const { id } = me(request).user;
    const orders = world.state.orders.filter(({ customerId }) => customerId === id);
    return world.state.bids.filter(({ order_id }) => orders.some((order) => order.id === order_id));
  };

  api.get('/order/writer/:orderId/profile/:writerId/', async (request) => {
    const { orderId, writerId } = request.params as { orderId: string; writerId: string };
    const bid = received(request).find(
      (one) => String(one.order_id) === orderId && String(one.writerId) === writerId,
    );
    const writer = bid && accountById(world, bid.writerId);
    if (!writer) notFound('This bid');
    const customer = me(request);
    const { cancel_status, ...seen } = bidFor(customer, world, bid);
    return { ...profileFor(customer, writer), bid: { ...seen, canceled_status: cancel_status } };
  });

  for (const [action, shortlisted] of [
    ['do_shortlisted', true],
    ['remove_shortlisted', false],
  ] as const) {
    api.post(`/order/customer/:id/${action}/`, async (request) => {
      byId(received(request), request.params, 'This bid').shortlisted = shortlisted;
      return { shortlisted };
    });
  }

  const act = (action: string, change: Partial<Bid>) =>
    api.post(`/order/bid/:id/${action}/`, async (request) => {
      const bid = byId(received(request), request.params, 'This bid');
      return bidFor(me(request), world, Object.assign(bid, change));
    });
  act('decline', { status: 'DECLINED', cancel_status: 'BID_DECLINED' });
  act('undecline', { status: 'OPENED', cancel_status: null });
  act('confirm_notify', { notify_sent: true });

  api.post('/order/bid/:orderId/uninvite/', async (request) => {
    const { orderId } = request.params as { orderId: string };
    const { executor } = read(invitation, request.body);
    const invite = received(request).find(
      ({ order_id, writerId, is_invitation }) =>
        is_invitation && String(order_id) === orderId && writerId === executor,
    );
    if (!invite) notFound('This invitation');
    invite.state = 'CANCELED';
    return {};
  });

  api.put('/order/bid/:id/read/', async (request) => {
    const bid = byId(received(request), request.params, 'This bid');
    const customer = me(request);
    const { orders } = customer.badges;
    if (!bid.read) {
      bid.read = true;
      orders.bidding_unread = Math.max(0, (orders.bidding_unread ?? 0) - 1);
      sendBadges(world, customer);
    }
    return { read: true };
  });
};

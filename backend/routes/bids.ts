import type { FastifyRequest } from 'fastify';
import { me } from '../access';
import { bidFor, type Bid } from '../bid';
import { sendBadges } from '../changes';
import { notFound } from '../refusal';
import { accountById, byId } from '../world';
import { profileFor } from '../writers';
import type { Family } from '.';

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
    return { ...profileFor(customer, writer), bid: bidFor(customer, world, bid) };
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

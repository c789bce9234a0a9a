import type { FastifyRequest } from 'fastify';
import { bidFor } from '../orders/bids';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { notFound, refuse } from '../server/refusal';
import { byId } from '../server/world';
import { checkOpen } from './biddingRules';
import { askToConfirm, declineBid, undeclineBid } from './customerAnswers';
import { checkHire, hire, hirePreview } from './hire';

const ANSWERS = { decline: declineBid, undecline: undeclineBid, confirm_notify: askToConfirm };

/** How customers decline bids, ask for a confirmation, or hire. */
export const hireRoutes: Endpoints = (api, world) => {
  const received = (request: FastifyRequest) => {
    const customer = me(request);
    const bid = byId(world.state.bids, request.params, 'This bid');
    const order = world.state.orders.find(({ id }) => id === bid.order_id);
    if (order?.customerId !== customer.user.id) notFound('This bid');
    return { customer, order, bid };
  };

  for (const [action, answer] of Object.entries(ANSWERS)) {
    api.post(`/order/bid/:id/${action}/`, async (request) => {
      const { customer, order, bid } = received(request);
      checkOpen(order);
      if (bid.status === 'CANCELED') refuse('bid_canceled', 'The writer has canceled this bid.');
      answer(world, order, bid);
      return bidFor(world, customer, bid);
    });
  }

  api.get('/order/bid/:id/approve/', async (request) => {
    const { customer, order, bid } = received(request);
    checkHire(world, order, bid);
    return hirePreview(customer, bid);
  });

  api.put('/order/bid/:id/approve/', async (request) => {
    const { customer, order, bid } = received(request);
    return hire(world, customer, order, bid);
  });
};

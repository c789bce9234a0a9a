import type { FastifyRequest } from 'fastify';
import { me } from '../server/access';
import type { Family } from '../server/family';
import { notFound } from '../server/refusal';
import { byId } from '../server/world';
import { checkHire, hire, hirePreview } from './hire';

/** What a customer asks before hiring a writer, and the hiring itself. */
export const hireRoutes: Family = (api, world) => {
  const received = (request: FastifyRequest) => {
    const customer = me(request);
    const bid = byId(world.state.bids, request.params, 'This bid');
    const order = world.state.orders.find(({ id }) => id === bid.order_id);
    if (order?.customerId !== customer.user.id) notFound('This bid');
    return { customer, order, bid };
  };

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

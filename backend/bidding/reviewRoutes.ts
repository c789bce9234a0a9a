import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import { ownOrder } from '../orders/access';
import { announceOrder } from '../orders/announce';
import type { OrderRow } from '../records/order';
import type { ReviewRow } from '../records/review';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { notFound, refuse, validate } from '../server/refusal';

const rate_value = z.int('Choose 1 to 5 stars.').min(1).max(5);
const comment = z.string().max(10_000, 'The review is too long.').default('');
const creation = z.object({ order: z.int(), rate_value, comment });
const rated = z.object({ rate_value, comment });
const commented = z.object({ comment });

/** Reviews by customers of the writers they hired. The writers' figures depend on them. */
export const reviewRoutes: Endpoints = (api, world) => {
  const checkOver = ({ status, contract }: OrderRow) => {
    if (!contract || !['COMPLETED', 'CANCELED'].includes(status)) {
      refuse('not_reviewable', 'You can review a writer when the order is over.');
    }
    return contract;
  };

  /** The review that the path names and its order, which has to be the customer's own. */
  const own = (request: FastifyRequest): { review: ReviewRow; order: OrderRow } => {
    const { id } = request.params as { id: string };
    const review = world.state.reviews.find((row) => String(row.id) === id);
    if (!review?.orderId) notFound('This review');
    const order = ownOrder(world, request, review.orderId);
    checkOver(order);
    return { review, order };
  };

  api.post('/order/reviews/create/', async (request) => {
    const sent = validate(creation, request.body);
    const order = ownOrder(world, request, sent.order);
    const { writerId } = checkOver(order);
    if (world.state.reviews.some(({ orderId }) => orderId === order.id)) {
      refuse('has_review', 'You have already reviewed this order.');
    }
    const { user, profile } = me(request);
    const review: ReviewRow = {
      id: world.state.newId(),
      writerId,
      orderId: order.id,
      rate_value: sent.rate_value,
      review_comment: sent.comment,
      create_date: new Date().toISOString(),
      owner: { id: user.id, avatar: profile.avatar },
      order: { product: order.product },
    };
    world.state.reviews.unshift(review);
    announceOrder(world, order);
    return { id: review.id };
  });

  api.patch('/order/reviews/:id/edit/', async (request) => {
    const sent = validate(rated, request.body);
    const { review, order } = own(request);
    Object.assign(review, { rate_value: sent.rate_value, review_comment: sent.comment });
    announceOrder(world, order);
    return { id: review.id };
  });

  api.patch('/order/reviews/:id/comment/', async (request) => {
    const sent = validate(commented, request.body);
    const { review, order } = own(request);
    review.review_comment = sent.comment;
    announceOrder(world, order);
    return { id: review.id };
  });

  api.delete('/order/reviews/:id/', async (request) => {
    const { review, order } = own(request);
    world.state.reviews = world.state.reviews.filter((other) => other !== review);
    announceOrder(world, order);
    return {};
  });
};

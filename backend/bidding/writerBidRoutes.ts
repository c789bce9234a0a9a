import type { FastifyRequest } from 'fastify';
import { z } from 'zod';
import { inviteOf, visibleOrder } from '../orders/access';
import { announceOrder } from '../orders/announce';
import { countBid } from '../orders/biddingLimit';
import {
  BID_CANCEL_REASONS,
  DECLINE_REASONS,
  OTHER_DECLINE,
  PRICE_EDIT_REASONS,
} from '../orders/bidReasons';
import { placeBid } from '../orders/bids';
import { ownBid } from '../orders/writerSide';
import type { Account } from '../records/account';
import type { BidRow } from '../records/bid';
import type { OrderRow } from '../records/order';
import { me } from '../server/access';
import type { Endpoints } from '../server/endpoints';
import { cents, text } from '../server/fields';
import { notFound, refuse, refuseField, validate } from '../server/refusal';
import { byId } from '../server/world';
import { checkNewBid, checkNotBlocked, checkOpen, checkPrice, isWelcome } from './biddingRules';
import { changeBid, declineInvite } from './writerAnswers';

const offer = z.object({ price: cents, g_recaptcha_response: text.nullish() });
const newPrice = z.object({ price: cents, reason: z.coerce.number('Choose a reason.') });
const withdrawal = z.object({
  reason: z.int('Choose a reason.'),
  comment: z.string().trim().max(255, 'The comment may have 255 characters.').nullish(),
});
const refusal = z.object({
  decline_reason_code: z.string('Choose a reason.'),
  decline_reason: z.string().trim().nullish(),
  executor: z.int(),
});

function checkReason(reasons: { id: number }[], chosen: number): void {
  if (!reasons.some(({ id }) => id === chosen)) refuseField('reason', 'Choose one of the reasons.');
}

/** What writers do with their bids and with the invitations they get. */
export const writerBidRoutes: Endpoints = (api, world) => {
  const writerOf = (request: FastifyRequest): Account => {
    const account = me(request);
    if (account.user.role === 'writer') return account;
    return refuse('permission_denied', 'Only writers can bid.');
  };

  /** The writer's own bid on an order that still takes bids. */
  const openBid = (request: FastifyRequest): { bid: BidRow; order: OrderRow; writer: Account } => {
    const writer = writerOf(request);
    const own = world.state.bids.filter(({ writerId }) => writerId === writer.user.id);
    const bid = byId(own, request.params, 'This bid');
    const order = world.state.orders.find(({ id }) => id === bid.order_id);
    if (!order) notFound('This order');
    checkOpen(order);
    return { bid, order, writer };
  };

  api.get('/order/bid/cancel-types/', async () => ({ objects: BID_CANCEL_REASONS }));
  api.get('/order/bid/price-edit-types/', async () => ({ objects: PRICE_EDIT_REASONS }));
  api.get('/order/bid/decline-invite-codes/', async () => DECLINE_REASONS);

  api.post('/order/bid/:id/create/', async (request) => {
    const writer = writerOf(request);
    const order = visibleOrder(world, writer, (request.params as { id: string }).id);
    const { price } = validate(offer, request.body);
    checkNewBid(world, order, writer);
    checkPrice(world, order, price);
    const wasAsked = isWelcome(world, order, writer);
    const bid = placeBid(world, order, writer, price);
    if (!wasAsked) countBid(world, writer);
    announceOrder(world, order);
    return ownBid(bid);
  });

  api.patch('/order/bid/:id/edit/', async (request) => {
    const { price, reason } = validate(newPrice, request.body);
    const { bid, order, writer } = openBid(request);
    checkReason(PRICE_EDIT_REASONS, reason);
    checkNotBlocked(world, order, writer);
    if (bid.status === 'CANCELED') refuse('bid_canceled', 'You have canceled this bid.');
    if (!bid.confirmed) refuse('not_confirmed', 'Confirm your bid before you change it.');
    checkPrice(world, order, price);
    // A new price is a new offer to a customer who declined the old one.
    return changeBid(world, order, bid, {
      price,
      status: 'OPENED',
      cancel_status: null,
      read: false,
    });
  });

  api.post('/order/bid/:id/confirm/', async (request) => {
    const { price } = validate(offer, request.body);
    const { bid, order } = openBid(request);
    if (bid.status !== 'OPENED') refuse('bid_closed', 'This bid is no longer open.');
    if (bid.confirmed) refuse('is_confirmed', 'This bid is already confirmed.');
    checkPrice(world, order, price);
    return changeBid(world, order, bid, {
      price,
      confirmed: true,
      notify_sent: false,
      read: false,
    });
  });

  api.post('/order/bid/:id/cancel/', async (request) => {
    const { reason } = validate(withdrawal, request.body);
    const { bid, order } = openBid(request);
    checkReason(BID_CANCEL_REASONS, reason);
    if (bid.status === 'CANCELED') refuse('bid_canceled', 'This bid is already canceled.');
    return changeBid(world, order, bid, { status: 'CANCELED', cancel_status: 'BID_CANCELED' });
  });

  api.post('/order/bid/:id/uncancel/', async (request) => {
    const { bid, order, writer } = openBid(request);
    if (bid.status !== 'CANCELED') refuse('bid_not_canceled', 'This bid is not canceled.');
    checkNotBlocked(world, order, writer);
    return changeBid(world, order, bid, { status: 'OPENED', cancel_status: null, read: false });
  });

  api.post('/order/bid/:id/decline-invite/', async (request) => {
    const writer = writerOf(request);
    const { decline_reason_code: code, decline_reason, executor } = validate(refusal, request.body);
    const order = visibleOrder(world, writer, (request.params as { id: string }).id);
    const invite = inviteOf(world, writer.user.id, order.id);
    if (!invite || executor !== writer.user.id) notFound('This invitation');
    if (invite.state !== 'OPENED') refuse('invite_closed', 'This invitation is no longer open.');
    if (!DECLINE_REASONS.some(({ value }) => value === code)) {
      refuseField('decline_reason_code', 'Choose one of the reasons.');
    }
    const said = decline_reason ?? '';
    if (code === OTHER_DECLINE && (said.length < 20 || said.length > 100)) {
      refuseField('decline_reason', 'Describe the reason with 20 to 100 characters.');
    }
    declineInvite(world, order, invite, { code, text: said });
    return {};
  });
};

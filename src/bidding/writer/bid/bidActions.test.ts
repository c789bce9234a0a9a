import type { Order, OwnBid } from '@/core/records/order';
import { bidActions } from './bidActions';
import { bidMarks } from './BidMarks';

const bid = (fields: Partial<OwnBid>) => ({ bid: { id: 1, confirmed: true, ...fields } as OwnBid });
const open = bid({ status: 'OPENED' });
const invited: Partial<Order> = { has_invite: true, invite_state: 'OPENED' };

/** The marks of an order, then its buttons; those in brackets cannot be pressed. */
function seen(order: Partial<Order>, isHeld = false) {
  const marks = bidMarks(order as Order).map(([text]) => text);
  const actions = bidActions(order as Order, isHeld, () => undefined).map(({ text, disabled }) =>
    disabled ? `(${text})` : text,
  );
  return [...marks, ...actions].join(', ');
}

it.each<[string, Partial<Order>, string]>([
  ['nothing yet', {}, 'Place my bid'],
  ['an invitation', invited, 'Decline invitation, Place my bid'],
  [
    'an invitation that was taken back',
    { ...invited, invite_state: 'CANCELED' },
    '(Decline invitation), Place my bid',
  ],
  ['an invitation declined', { ...invited, invite_state: 'DECLINED' }, 'Place my bid'],
  [
    'an invitation and a block',
    { ...invited, blocked: true },
    'CUSTOMER BLOCKED YOU, (Place my bid)',
  ],
  ['an open bid', open, 'OPEN BID, Cancel bid, Edit my bid'],
  [
    'an open bid and a block',
    { ...open, blocked: true },
    'CUSTOMER BLOCKED YOU, Cancel bid, (Edit my bid)',
  ],
  [
    'a bid on an order that has changed',
    bid({ status: 'OPENED', confirmed: false }),
    'NEW UPDATES, Cancel bid, Confirm bid',
  ],
  [
    'a bid that was declined',
    bid({ status: 'DECLINED', cancel_status: 'BID_DECLINED' }),
    'DECLINED BY CUSTOMER, Update bid, Cancel bid',
  ],
  [
    'a bid taken back',
    bid({ status: 'CANCELED', cancel_status: 'BID_CANCELED' }),
    'YOU CANCELED THIS BID, Resubmit bid',
  ],
])('a writer with %s', (_name, order, expected) => {
  expect(seen(order)).toBe(expected);
});

it('holds back a first bid only', () => {
  expect(seen(invited, true)).toBe('Decline invitation, (Place my bid)');
  expect(seen(open, true)).toBe('OPEN BID, Cancel bid, Edit my bid');
});

import type { Order, OrderCustomer } from '@/core/records/order';
import { customerStats } from '../accounts/stats';
import type { Account } from '../records/account';
import type { BidRow } from '../records/bid';
import type { OrderRow } from '../records/order';
import { accountById, isOnline, type World } from '../server/world';
import { bidOf, hasBlocked, inviteOf } from './access';
import { markOf } from './marks';

const SHARE = 70;
const PROBATION_SHARE = 60;
const PROBATION_WAIT_MS = 10 * 60_000;
const TIMEZONES: Record<string, string> = {
  US: 'America/New_York',
  CA: 'America/Toronto',
  GB: 'Europe/London',
  IE: 'Europe/Dublin',
  AU: 'Australia/Sydney',
  DE: 'Europe/Berlin',
  AE: 'Asia/Dubai',
};

const isOnProbation = ({ user }: Account) => user.probation?.is_probation ?? false;

/** The writer's part of a price, in per cent. */
export const shareOf = (writer: Account) => (isOnProbation(writer) ? PROBATION_SHARE : SHARE);

/** A bid without the profile of its writer, for the writer. */
export const ownBid = ({ writerId: _writer, ...bid }: BidRow) => bid;

function customerCard(world: World, customer: Account): OrderCustomer {
  const { user, profile, country } = customer;
  return {
    id: user.id,
    nickname: profile.nickname,
    avatar: profile.avatar,
    is_online: isOnline(world, customer),
    is_online_date_modified: profile.is_online_date_modified ?? null,
    country,
    timezone: TIMEZONES[country ?? ''] ?? null,
    member_since: profile.member_since,
    stats: customerStats(world, customer),
  };
}

/** What only writers see of an order. */
export function writerSide(world: World, writer: Account, row: OrderRow): Partial<Order> {
  const { id } = writer.user;
  const customer = accountById(world, row.customerId);
  const bid = bidOf(world, id, row.id);
  const invite = inviteOf(world, id, row.id);
  const { saved = false, hidden = false, spam, spamCleared = false } = markOf(world, id, row.id);
  const opens = row.placed && isOnProbation(writer) && Date.parse(row.placed.date);
  return {
    customer: customer && customerCard(world, customer),
    bid: bid ? ownBid(bid) : null,
    offer: shareOf(writer),
    has_invite: invite !== undefined,
    invite_state: invite?.state ?? null,
    invite_date: invite?.create_date ?? null,
    time_counter: opens ? new Date(opens + PROBATION_WAIT_MS).toISOString() : null,
    blocked: hasBlocked(world, row, id),
    is_favourite: customer?.favouriteWriters.includes(id) ?? false,
    saved,
    hidden,
    spam_info: { is_spam: spam !== undefined, is_spam_admin_unmark: spamCleared },
  };
}

import type { StreamPayloads } from '@/core/records/frames';
import { deleteForGood } from '../accounts/deactivation';
import { announceApplication } from '../application/application';
import { FILE_LINKS_LAST_MS } from '../files/uploads';
import { book, setUserState } from '../money/changes';
import { notify } from '../notifications/notify';
import type { Account } from '../records/account';
import type { World } from '../server/world';
import { applicationEvents } from './applicationEvents';
import { biddingEvents } from './biddingEvents';
import { chatEvents } from './chatEvents';
import { orderEvents } from './orderEvents';
import { payoutEvents } from './payoutEvents';

export interface DevEvent {
  title: string;
  /** Whom it can happen to; everybody unless given. */
  role?: Account['user']['role'];
  /** The page offers a choice of the order that it happens to. */
  ofOrder?: true;
  happen(world: World, account: Account, orderId?: number): void;
}

function tellUser(world: World, { user }: Account, payload: StreamPayloads['user']): void {
  world.stream.send(user.id, { stream: 'user', payload });
}

/** What happens to a user from outside, for trying out live changes. */
export const devEvents = {
  notification: {
    title: 'New notification',
    happen: (world, account) =>
      notify(world, account, 'WITHDRAW_REQUEST_PROCESSED', { amount: 12_500 }),
  },
  money: {
    title: 'Receive $25',
    happen: (world, account) =>
      void book(world, account, {
        amount: 2_500,
        description: 'A gift from support',
        transaction_type: 'credit',
      }),
  },
  fileLinks: {
    title: 'Links to files expire at once, or not',
    happen({ state }) {
      state.fileLinksLastMs = state.fileLinksLastMs ? 0 : FILE_LINKS_LAST_MS;
    },
  },
  ...orderEvents,
  ...chatEvents,
  ...biddingEvents,
  ...applicationEvents,
  ...payoutEvents,
  privateOrders: {
    title: 'Private orders on or off',
    role: 'customer',
    happen(world, account) {
      const available_private_order = !account.settings.available_private_order;
      account.settings.available_private_order = available_private_order;
      account.user.actions = { ...account.user.actions, available_private_order };
      tellUser(world, account, {
        event: 'update_available_private_order',
        available_private_order,
      });
    },
  },
  biddingLimit: {
    title: 'Bidding limit reached',
    role: 'writer',
    happen(world, account) {
      const bids_next_recovery = new Date(Date.now() + 3 * 3_600_000).toISOString();
      const bidding_limit = { bids_created: 15, bids_limit: 15, bids_next_recovery };
      account.user.bidding_limit = bidding_limit;
      tellUser(world, account, { event: 'update_bidding_limit_executor', bidding_limit });
    },
  },
  probation: {
    title: 'Probation on or off',
    role: 'writer',
    happen(world, account) {
      const is_probation = !account.user.probation?.is_probation;
      const probation_date = is_probation
        ? new Date(Date.now() + 30 * 86_400_000).toISOString()
        : null;
      account.user.probation = { is_probation, probation_date };
      const { probation } = account.user;
      tellUser(world, account, { event: 'update_probation_executor', probation });
    },
  },
  payoutAccounts: {
    title: 'Verify payment accounts',
    happen(world, account) {
      for (const payoutAccount of account.payoutAccounts) {
        Object.assign(payoutAccount, { state: 'verified', state_title: 'Verified' });
      }
      notify(world, account, 'PAYMENT_ACCOUNT_APPROVED');
      announceApplication(world, account);
    },
  },
  deletion: {
    title: '14 days later: deleted for good',
    happen: (_world, account) => deleteForGood(account),
  },
  suspension: {
    title: 'Suspend or restore',
    happen: (world, account) =>
      setUserState(world, account, account.user.state === 'suspended' ? 'active' : 'suspended'),
  },
} satisfies Record<string, DevEvent>;

export type EventName = keyof typeof devEvents;

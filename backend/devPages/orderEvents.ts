import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { accountById, type World } from '../server/world';
import { bidOf, canSee, inviteOf } from '../orders/access';
import { placeBid } from '../orders/bids';
import { inviteWriter } from '../orders/invites';
import { say } from '../orders/messages';
import { priceOf } from '../orders/promocodes';

const writers = ({ state }: World) =>
  state.accounts.filter(({ user }) => user.role === 'writer' && user.state === 'active');

/** The first pair of an open order and a writer who has not bid on it. */
function openPlace(world: World, orders: OrderRow[]): [OrderRow, Account] | undefined {
  for (const order of orders.filter(({ status }) => status === 'BIDDING')) {
    const writer = writers(world).find(
      (one) => canSee(world, one, order) && !bidOf(world, one.user.id, order.id),
    );
    if (writer) return [order, writer];
  }
  return undefined;
}

/** What other people do with the orders of a user. */
export const orderEvents = {
  bid: {
    title: 'New bid on an order',
    role: 'customer' as const,
    happen(world: World, { user }: Account) {
      const own = world.state.orders.filter(({ customerId }) => customerId === user.id);
      const [order, writer] = openPlace(world, own) ?? [];
      if (order && writer) placeBid(world, order, writer, priceOf(world, order).price);
    },
  },
  invitation: {
    title: 'Invitation to an order',
    role: 'writer' as const,
    happen(world: World, account: Account) {
      const { id } = account.user;
      const order = world.state.orders.find(
        (row) =>
          row.status === 'BIDDING' &&
          canSee(world, account, row) &&
          !bidOf(world, id, row.id) &&
          !inviteOf(world, id, row.id),
      );
      if (order) inviteWriter(world, order, account);
    },
  },
  message: {
    title: 'New chat message',
    happen(world: World, { user }: Account) {
      const customerOf = (orderId: number) =>
        world.state.orders.find(({ id }) => id === orderId)?.customerId;
      const own = world.state.chats.filter(({ orderId, writerId }) =>
        [writerId, customerOf(orderId)].includes(user.id),
      );
      const isQuiet = own.find(({ messages }) => messages.every(({ read }) => read));
      const chat = isQuiet ?? own[0];
      if (!chat) return;
      const other = chat.writerId === user.id ? customerOf(chat.orderId) : chat.writerId;
      const sender = accountById(world, other ?? 0);
      if (sender) say(world, chat, sender, 'Do you have a minute?');
    },
  },
};

import type { OrderFile } from '@/core/records/file';
import { orderPlace } from '../files/orderFiles';
import { bidOf, canSee, inviteOf } from '../orders/access';
import { announceOrder } from '../orders/announce';
import { placeBid } from '../orders/bids';
import { addComment } from '../orders/comments';
import { announceFile } from '../orders/files/announceFile';
import { inviteWriter } from '../orders/invites';
import { newDraft } from '../orders/newOrder';
import { priceOf, quote } from '../orders/promocodes';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import { OTHER_CUSTOMERS } from '../records/people';
import type { World } from '../server/world';

const DAY_MS = 86_400_000;

type Role = 'customer' | 'writer';
/** `orders` are those that the user can see, or only the one that was chosen on the page. */
type Happen = (world: World, account: Account, orders: OrderRow[]) => void;

export const event = (title: string, role: Role | undefined, happen: Happen) => ({
  title,
  role,
  ofOrder: true as const,
  happen(world: World, account: Account, orderId?: number) {
    const orders = world.state.orders.filter(
      (row) => (!orderId || row.id === orderId) && canSee(world, account, row),
    );
    happen(world, account, orders);
  },
});

export const isOpen = ({ status }: OrderRow) => status === 'BIDDING';
const isRunning = ({ status }: OrderRow) => status === 'IN_PROGRESS';

/** The first pair of an open order and a writer who has not bid on it. */
function openPlace(world: World, orders: OrderRow[]): [OrderRow, Account] | undefined {
  const writers = world.state.accounts.filter(
    ({ user }) => user.role === 'writer' && user.state === 'active',
  );
  for (const order of orders.filter(isOpen)) {
    const writer = writers.find(
      (one) => canSee(world, one, order) && !bidOf(world, one.user.id, order.id),
    );
    if (writer) return [order, writer];
  }
  return undefined;
}

/** What other people do with the orders of a user. */
export const orderEvents = {
  bid: event('A writer bids', 'customer', (world, _customer, orders) => {
    const [order, writer] = openPlace(world, orders) ?? [];
    if (order && writer) placeBid(world, order, writer, priceOf(world, order).price);
  }),
  writerFile: event('The writer hands in a file', 'customer', (world, _customer, orders) => {
    const order = orders.find(isRunning);
    if (!order?.contract) return;
    const file: OrderFile = {
      id: world.state.newId(),
      file_name: 'Second draft.docx',
      file_size: 1_116,
      file_content_type: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
      file_type: 'EXECUTOR_FILE',
      document_type: 'Draft',
      file_upload_date: new Date().toISOString(),
      file_download_date: null,
      actions: { can_delete: false, can_download: true },
    };
    const place = orderPlace(order.id, 'executor');
    const path = 'documents/sample.docx';
    world.state.uploads.unshift({ userId: order.contract.writerId, place, path, file });
    announceFile(world, order, 'executor', file);
  }),
  newOrder: event('Somebody places an order', 'writer', (world, _writer, orders) => {
    const model = orders.findLast(isOpen);
    const [customerId] = OTHER_CUSTOMERS[0] ?? [0];
    if (!model) return;
    const deadline = new Date(Date.now() + 4 * DAY_MS).toISOString();
    const order = newDraft(world.state.newId(), customerId, { ...model, deadline });
    const placed = { date: order.created, ...quote(world, customerId, order) };
    Object.assign(order, { status: 'BIDDING', placed });
    world.state.orders.unshift(order);
    announceOrder(world, order, 'begins');
  }),
  invitation: event('A customer invites the writer', 'writer', (world, writer, orders) => {
    const { id } = writer.user;
    const order = orders.find(
      (row) => isOpen(row) && !bidOf(world, id, row.id) && !inviteOf(world, id, row.id),
    );
    if (order) inviteWriter(world, order, writer);
  }),
  comment: event('The customer adds to the description', 'writer', (world, writer, orders) => {
    const own = orders.find((row) => isRunning(row) || bidOf(world, writer.user.id, row.id));
    if (own) addComment(world, own, 'Please add a short table of contents.');
  }),
};

import { notify } from '../notifications/notify';
import type { OrderRow } from '../records/order';
import type { CommentRow } from '../records/talk';
import { accountById, type World } from '../server/world';
import { announceOrder } from './announce';
import { unconfirmBids } from './changes';

/** Adds a customer's comment to the description, and informs the hired writer and the bidders. */
export function addComment(world: World, row: OrderRow, text: string): CommentRow {
  const { id: orderId, customerId, contract } = row;
  const comment: CommentRow = {
    id: world.state.newId(),
    orderId,
    senderId: customerId,
    text,
    create_date: new Date().toISOString(),
  };
  world.state.comments.push(comment);
  const writer = contract && accountById(world, contract.writerId);
  if (writer) {
    const params = { customer_id: customerId, order_id: orderId };
    notify(world, writer, 'IN_PROGRESS_DESCRIPTION_COMMENT', params);
  }
  unconfirmBids(world, row);
  announceOrder(world, row);
  return comment;
}

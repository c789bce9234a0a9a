import type { OrderFile } from '@/core/records/file';
import type { FileOwner } from '../../files/orderFiles';
import { notify } from '../../notifications/notify';
import type { OrderRow } from '../../records/order';
import { accountById, type World } from '../../server/world';
import { announceOrder } from '../announce';
import { unconfirmBids } from '../changes';

/** Tells the other side of the order of a new file; an open list shows it at once. */
export function announceFile(world: World, row: OrderRow, owner: FileOwner, file: OrderFile): void {
  const isCustomers = owner === 'customer';
  const readerId = isCustomers ? row.contract?.writerId : row.customerId;
  const reader = readerId === undefined ? undefined : accountById(world, readerId);
  if (reader) {
    const payload = { event: 'upload', order_id: row.id, file };
    const stream = isCustomers ? 'executor_files' : 'customer_files';
    world.stream.send(reader.user.id, { stream, payload });
    const role_name = isCustomers ? 'Customer' : 'Writer';
    notify(world, reader, 'NEW_FILE', { order_id: row.id, role_name });
  }
  if (isCustomers) unconfirmBids(world, row);
  if (row.status !== 'DRAFT') announceOrder(world, row);
}

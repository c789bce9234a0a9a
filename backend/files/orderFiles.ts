import type { FileListActions, OrderFile } from '@/core/records/file';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import type { StoredUpload } from '../records/upload';
import type { World } from '../server/world';

/** Which side of an order a file comes from. */
export type FileOwner = 'customer' | 'executor';

export const orderPlace = (orderId: number, owner: FileOwner) => `order/${orderId}/${owner}`;

/** Newest first; one that the other side has not downloaded yet is new. */
export function orderFiles({ state }: World, orderId: number, owner: FileOwner): OrderFile[] {
  const wanted = orderPlace(orderId, owner);
  return state.uploads
    .filter(({ place, file }) => place === wanted && !file.is_deleted)
    .map(({ file }) => ({ ...file, new: !file.file_download_date }));
}

const sideOf = ({ user }: Account): FileOwner =>
  user.role === 'customer' ? 'customer' : 'executor';

/** A customer adds files until the order is over, the hired writer while it is under way. */
export function canAdd(person: Account, { status, locked }: OrderRow, owner: FileOwner): boolean {
  if (sideOf(person) !== owner || locked) return false;
  if (status === 'IN_PROGRESS') return true;
  return owner === 'customer' && (status === 'DRAFT' || status === 'BIDDING');
}

export function listActions(person: Account, row: OrderRow, owner: FileOwner): FileListActions {
  const isOpen = canAdd(person, row, owner);
  return { is_upload: isOpen, can_upload: isOpen, is_delete: isOpen, is_download: !row.locked };
}

/** A file as one side of the order sees it. */
export function fileFor(person: Account, row: OrderRow, { userId, file }: StoredUpload): OrderFile {
  const isOwn = userId === person.user.id;
  const owner = file.file_type === 'EXECUTOR_FILE' ? 'executor' : 'customer';
  return {
    ...file,
    new: !isOwn && !file.file_download_date,
    actions: {
      // A writer's file can no longer be deleted once the customer has downloaded it.
      can_delete: canAdd(person, row, owner) && (owner === 'customer' || !file.file_download_date),
      can_download: !row.locked,
    },
  };
}

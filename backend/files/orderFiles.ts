import type { FileListActions, OrderFile } from '@/core/records/file';
import type { Account } from '../records/account';
import type { OrderRow } from '../records/order';
import type { StoredUpload } from '../records/upload';
import type { World } from '../server/world';

/** Which side of an order a file comes from. */
export type FileOwner = 'customer' | 'executor';

export const orderPlace = (orderId: number, owner: FileOwner) => `order/${orderId}/${owner}`;

/** Newest first. */
export function orderUploads({ state }: World, orderId: number, owner: FileOwner): StoredUpload[] {
  const wanted = orderPlace(orderId, owner);
  return state.uploads.filter(({ place, file }) => place === wanted && !file.is_deleted);
}

export const orderFiles = (world: World, orderId: number, owner: FileOwner): OrderFile[] =>
  orderUploads(world, orderId, owner).map(({ file }) => file);

/** Whether a file of the other side counts as new for a user. */
export const isNewFile = ({ user }: Account, { userId, file, openedBy }: StoredUpload) =>
  userId !== user.id && !file.file_download_date && !openedBy?.[user.id];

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
export function fileFor(person: Account, row: OrderRow, upload: StoredUpload): OrderFile {
  const { file, openedBy } = upload;
  // A customer sees when the hired writer has opened it.
  const reader = person.user.role === 'customer' ? row.contract?.writerId : person.user.id;
  const owner = file.file_type === 'EXECUTOR_FILE' ? 'executor' : 'customer';
  return {
    ...file,
    file_download_date: file.file_download_date ?? openedBy?.[reader ?? 0] ?? null,
    new: isNewFile(person, upload),
    actions: {
      // A writer's file can no longer be deleted once the customer has downloaded it.
      can_delete: canAdd(person, row, owner) && (owner === 'customer' || !file.file_download_date),
      can_download: !row.locked,
    },
  };
}

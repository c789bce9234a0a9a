import type { PickedFile } from '../../files/pickedFile';
import type { OrderDraft } from '../../records/orderDraft';
import { Storage } from '../../storage';

/** What a visitor has ordered before having an account. */
export interface GuestOrder {
  values: OrderDraft;
  /** The price at which it is to be placed; cents. */
  agreed?: number;
  /** The customer for whom it is being placed. */
  customer?: number;
  /** Its draft, once the server has it. */
  draftId?: number;
}

export interface KeptOrder extends GuestOrder {
  /** Names it to the server, which gives it to the account that signs up with it. */
  uniqueId: string;
  files: PickedFile[];
}

const KEY = 'visitors_order';

/** Keeps the order on the phone until all of it is with the server, also when the app is closed. */
export const keepOrder = (order: KeptOrder) =>
  // A browser's files don't outlast their page.
  Storage.storeData(KEY, JSON.stringify({ ...order, files: order.files.map(withoutBlob) }));

export const dropKeptOrder = () => Storage.removeData(KEY);

/** The order that was not finished when the app was closed, unless it is somebody else's. */
export async function findKeptOrder(userId?: number): Promise<KeptOrder | null> {
  try {
    const kept = JSON.parse((await Storage.getData(KEY)) ?? 'null') as KeptOrder | null;
    return kept?.customer === undefined || kept.customer === userId ? kept : null;
  } catch {
    return null;
  }
}

export const withoutBlob = ({ blob: _blob, ...file }: PickedFile): PickedFile => file;

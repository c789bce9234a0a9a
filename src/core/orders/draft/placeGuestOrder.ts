import { isOnPhone } from '@/platform/files/fileSlice';
import { handleError, showProblem } from '../../failures/errorHandler';
import type { PickedFile } from '../../files/pickedFile';
import { sendFiles } from '../../files/sendFiles';
import { uploadTargets } from '../../files/uploadTarget';
import { isRefusal } from '../../http/apiError';
import { appEvents } from '../../live/appEvents';
import { log } from '../../log';
import type { DraftOrder } from '../../records/orderDraft';
import { placeableDeadline } from '../deadlines';
import { AutoSavedDraft } from './AutoSavedDraft';
import { findDraft } from './createDraft';
import type { KeptOrder } from './keptOrder';
import { isPriceChange, placeDraft } from './placeDraft';

interface OrderToPlace extends KeptOrder {
  /** Hears the id of the draft as soon as there is one. */
  draftMade?: (id: number) => void;
}

/**
 * `later`: no answer yet, to be tried again; `files`: some files have not arrived yet;
 * `price`: it costs something else by now, and the customer has not agreed to that; `gone`: the
 * customer has deleted its draft; `outdated`: its deadline has passed, so it stays a draft.
 */
type GuestOrderState = 'placed' | 'refused' | 'price' | 'later' | 'files' | 'gone' | 'outdated';

export interface GuestOrderResult {
  state: GuestOrderState;
  /** The draft, when the customer has to decide about it. */
  draft?: DraftOrder;
  /** What the customer has agreed to so far; cents. */
  agreed?: number;
  /** The files that are still to be sent. */
  unsent: PickedFile[];
}

const outdated = {
  message: 'The deadline of the order that you described has passed. You find it among your drafts',
};

let running: Promise<GuestOrderResult> | undefined;

/** The draft of the order, which an earlier attempt may have made. */
async function draftOf({ values, uniqueId, draftId, draftMade }: OrderToPlace) {
  const fields = { ...values, deadline: placeableDeadline(values.deadline) };
  const id = draftId ?? (await findDraft(fields))?.id;
  const draft = new AutoSavedDraft({ order: id ? { id } : undefined });
  await draft.create({ ...fields, front_order_id: uniqueId });
  if (draft.id) draftMade?.(draft.id);
  return draft;
}

async function offer(
  draft: AutoSavedDraft,
  { values, agreed }: OrderToPlace,
): Promise<GuestOrderState> {
  if (draft.order.value?.status !== 'DRAFT') return 'placed';
  // The visitor may have signed up days later, and for another reason.
  if (Date.parse(values.deadline ?? '') < Date.now()) {
    handleError(outdated);
    return 'outdated';
  }
  try {
    return (await placeDraft(draft, { agreed })) ? 'placed' : 'refused';
  } catch (failure) {
    return isPriceChange(failure) ? 'price' : stateAfter(failure);
  }
}

function stateAfter(failure: unknown) {
  log('Error order:', failure);
  handleError(failure);
  return isRefusal(failure) ? 'refused' : 'later';
}

/** Sends the files that the phone still has; resolves with those that got lost on the way. */
async function sendKept(files: PickedFile[], orderId: number) {
  const missing = files.filter((file) => !isOnPhone(file)).map(({ filename }) => filename);
  if (missing.length > 0) {
    const message = `Please add to your order again what this phone no longer has: ${missing.join(', ')}`;
    showProblem(message);
  }
  return sendFiles(files.filter(isOnPhone), uploadTargets.customerFiles(orderId));
}

async function place(guest: OrderToPlace): Promise<GuestOrderResult> {
  const { files, agreed, draftId } = guest;
  let draft: AutoSavedDraft;
  try {
    draft = await draftOf(guest);
  } catch (failure) {
    if (draftId && isRefusal(failure)) return { state: 'gone', unsent: [] };
    return { state: stateAfter(failure), unsent: files };
  }
  const state = await offer(draft, guest);
  if (state === 'later' || !draft.id) return { state, unsent: files };
  if (state !== 'placed') appEvents.emit('orders:DRAFTS');
  const unsent = await sendKept(files, draft.id);
  if (unsent.length > 0) return { state: 'files', unsent };
  return { state, draft: draft.order.value, agreed, unsent };
}

/**
 * Places what a visitor filled in before signing up, with its files. After a failure the next call
 * goes on with what is there, and a second call joins the first.
 */
export function placeGuestOrder(guest: OrderToPlace) {
  running ??= place(guest).finally(() => {
    running = undefined;
  });
  return running;
}

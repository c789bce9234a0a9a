import { isOnPhone } from '@/platform/files/fileSlice';
import { sameSessionLater, session } from '../../auth/session';
import { handleError, showProblem } from '../../failures/errorHandler';
import type { PickedFile } from '../../files/pickedFile';
import { sendFiles } from '../../files/sendFiles';
import { uploadTargets } from '../../files/uploadTarget';
import { isRefusal, isSessionOver, isUnanswered } from '../../http/apiError';
import { appEvents } from '../../live/appEvents';
import { log } from '../../log';
import type { DraftOrder } from '../../records/orderDraft';
import { oneByOne } from '../../saving/oneByOne';
import { placeableDeadline } from '../deadlines';
import { AutoSavedDraft } from './AutoSavedDraft';
import { chosenFields } from './draftFields';
import { isPriceChange, placeDraft } from './placeDraft';
import { type VisitorsOrder, visitorsOrder } from './visitorsOrder';

/**
 * `later`: no answer yet, to be tried again; `files`: some files have not arrived yet;
 * `price`: it costs something else by now, and the customer has not agreed to that.
 */
type WaitingState = 'refused' | 'price' | 'later' | 'files';

/** Why an order still waits. */
export interface WaitingOrder {
  state: WaitingState;
  /** The draft, when the customer has to decide about it. */
  draft?: DraftOrder;
}

const OUTDATED =
  'The deadline of the order that you described has passed. You find it among your drafts';

/** Makes the draft. From then on it tells what is ordered: the customer may change it there. */
async function draftOf({ fields, uniqueId, draftId, writer }: VisitorsOrder) {
  const values = chosenFields(fields);
  values.deadline = placeableDeadline(values.deadline);
  const order = draftId ? { id: draftId } : undefined;
  const draft = new AutoSavedDraft({ order, writers: [writer] });
  // Nobody may have heard that an earlier try has made it.
  await draft.find(values);
  if (draft.id) await draft.read();
  else await draft.create({ ...values, front_order_id: uniqueId });
  return draft;
}

/** Returns why the order still waits; nothing when it does not. */
async function offer(draft: AutoSavedDraft, { fields, agreed }: VisitorsOrder) {
  if (draft.order.value?.status !== 'DRAFT') return undefined;
  // The visitor may have signed up days later, and for another reason.
  if (Date.parse(fields.deadline ?? '') < Date.now()) return void showProblem(OUTDATED);
  try {
    if (await placeDraft(draft, agreed)) return undefined;
    return Object.keys(draft.refused.value).length > 0 ? 'refused' : 'later';
  } catch (failure) {
    return isPriceChange(failure) ? 'price' : stateAfter(failure);
  }
}

function stateAfter(failure: unknown): WaitingState {
  log('Error order:', failure);
  handleError(failure);
  return isUnanswered(failure) || isSessionOver(failure) ? 'later' : 'refused';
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

async function place(): Promise<WaitingOrder | undefined> {
  const order = visitorsOrder.value;
  if (!order.uniqueId) return undefined;
  const isSameSession = sameSessionLater();
  let draft: AutoSavedDraft;
  try {
    draft = await draftOf(order);
  } catch (failure) {
    if (!order.draftId || !isRefusal(failure)) return { state: stateAfter(failure) };
    // The customer has deleted the draft.
    if (isSameSession()) visitorsOrder.drop();
    return undefined;
  }
  if (!draft.id || !isSameSession()) return undefined;
  visitorsOrder.change({ draftId: draft.id, customer: session.user?.id, writer: undefined });
  const state = await offer(draft, order);
  draft.end();
  if (state === 'later') return { state };
  if (draft.order.value?.status === 'DRAFT') appEvents.emit('orders:DRAFTS');
  const files = await sendKept(order.files, draft.id);
  if (!isSameSession()) return undefined;
  visitorsOrder.change({ files });
  if (files.length > 0) return { state: 'files' };
  if (state) return { state, draft: draft.order.value };
  visitorsOrder.drop();
  return undefined;
}

const inTurn = oneByOne();

/**
 * Places what a visitor has submitted before signing in, with its files. Returns what it still waits
 * for: the next call goes on from there. Calls wait for each other, or there would be two orders.
 */
export const placeVisitorsOrder = () => inTurn(place);

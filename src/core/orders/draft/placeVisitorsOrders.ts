import { isOnPhone } from '@/platform/files/fileSlice';
import { failureText, showProblem } from '../../failures/errorHandler';
import type { PickedFile } from '../../files/pickedFile';
import { sendFiles } from '../../files/sendFiles';
import { uploadTargets } from '../../files/uploadTarget';
import { ApiError, isSessionOver, isUnanswered } from '../../http/apiError';
import { appEvents } from '../../live/appEvents';
import { log } from '../../log';
import { AutoSavedDraft } from './AutoSavedDraft';
import { chosenFields, contentOf, holds } from './draftFields';
import { placeDraft } from './placeDraft';
import { isDue, isOnItsWay, type VisitorsOrder, visitorsOrders } from './visitorsOrders';
import { inviteWriters } from './writersOfDraft';

const refusal = (message: string) => new ApiError('refused', { message });

/** Its customer may have signed out meanwhile, or opened it in a form. */
const isWanted = (id: string) =>
  visitorsOrders.value.some((order) => order.id === id && isOnItsWay(order));

/** Its draft; without an id when the customer has deleted it. */
async function draftOf({ id, fields, writer, draftId }: VisitorsOrder) {
  const values = chosenFields(fields);
  const order = draftId ? { id: draftId } : undefined;
  const draft = new AutoSavedDraft({ order, fields, writers: [writer], isQuiet: true });
  // Nobody may have heard that an earlier try has made it.
  await draft.find(values);
  if (draft.id) await draft.isThere();
  else {
    const keepId = () => isWanted(id) && visitorsOrders.change(id, { draftId: draft.id });
    await draft.create({ ...values, front_order_id: id }).finally(keepId);
  }
  return draft;
}

/** Offers it to the writers as it was submitted, or not at all. Returns whether they have it. */
async function publish(draft: AutoSavedDraft, { fields, agreed, draftId, made }: VisitorsOrder) {
  const order = draft.order.value ?? {};
  if (order.status !== 'DRAFT') {
    // An earlier try has placed it.
    void inviteWriters(draft.id ?? 0);
    return true;
  }
  // The visitor may have signed up days later, and for another reason.
  if (Date.parse(fields.deadline ?? '') < Date.now()) throw refusal('Its deadline has passed');
  // The answer to its first reading may have been lost.
  const isSame = made
    ? made === contentOf(order)
    : !draftId || holds(order, { ...fields, deadline: order.deadline });
  if (!isSame) throw refusal('It has been changed on another device');
  const isPlaced = (await placeDraft(draft, agreed)) !== undefined;
  const [reason] = Object.values(draft.refused.value);
  if (reason) throw refusal(reason);
  return isPlaced;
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

async function place(order: VisitorsOrder) {
  const { id } = order;
  const draft = await draftOf(order);
  if (!isWanted(id)) return;
  if (!draft.id) return visitorsOrders.drop(id);
  const keep = () => {
    const made = contentOf(draft.order.value ?? {});
    visitorsOrders.change(id, { draftId: draft.id, made });
  };
  keep();
  appEvents.emit('orders:DRAFTS');
  const stop = visitorsOrders.subscribe(() => isWanted(id) || draft.end());
  const isPlaced = await publish(draft, order).finally(() => {
    stop();
    draft.end();
    if (isWanted(id)) keep();
  });
  if (!isPlaced || !isWanted(id)) return;
  visitorsOrders.change(id, { isPlaced });
  const files = await sendKept(order.files, draft.id);
  if (!isWanted(id)) return;
  if (files.length > 0) visitorsOrders.change(id, { files });
  else visitorsOrders.drop(id);
}

/**
 * Places what its customer has submitted before signing in, with its files. What got no answer goes on
 * from there the next time; what was refused waits for its customer.
 */
export async function placeVisitorsOrders() {
  for (const order of visitorsOrders.value.filter(isDue)) {
    try {
      await place(order);
    } catch (failure) {
      log('Error order:', failure);
      const isLost = isUnanswered(failure) || isSessionOver(failure);
      if (!isLost && isWanted(order.id)) {
        visitorsOrders.change(order.id, { refusal: failureText(failure) });
      }
    }
  }
}

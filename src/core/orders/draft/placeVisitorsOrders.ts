import { failureText } from '../../failures/errorHandler';
import { sendFiles } from '../../files/sendFiles';
import { uploadTargets } from '../../files/uploadTarget';
import { ApiError, isSessionOver, isUnanswered } from '../../http/apiError';
import { appEvents } from '../../live/appEvents';
import { log } from '../../log';
import { AutoSavedDraft } from './AutoSavedDraft';
import { chosenFields, contentOf } from './draftFields';
import { placeDraft } from './placeDraft';
import { isDue, isOnItsWay, type VisitorsOrder, visitorsOrders } from './visitorsOrders';
import { inviteWriters } from './writersOfDraft';

const refusal = (message: string) => new ApiError('refused', { message });

/** False when the customer has signed out meanwhile, or has opened the order in a form. */
const isWanted = (id: string) =>
  visitorsOrders.value.some((order) => order.id === id && isOnItsWay(order));

/** Its draft; without an id when the customer has deleted it. */
async function draftOf({ id, fields, writer, draft: order }: VisitorsOrder) {
  const values = chosenFields(fields);
  const draft = new AutoSavedDraft({ order, fields, writers: [writer], isQuiet: true });
  // An earlier try may have created the draft although its reply was lost.
  await draft.find(values);
  if (draft.id) await draft.isThere();
  else await draft.create({ ...values, front_order_id: id });
  return draft;
}

/** Offers it to the writers as it was submitted, or not at all. Returns whether they have it. */
async function publish(draft: AutoSavedDraft, { agreed, draft: known }: VisitorsOrder) {
  if (draft.isPlaced) {
    // An earlier try has placed it.
    void inviteWriters(draft.id ?? 0);
    return true;
  }
  if (known && contentOf(known) !== contentOf(draft.order.value ?? {})) {
    throw refusal('It has been changed on another device');
  }
  const isPlaced = (await placeDraft(draft, agreed)) !== undefined;
  const [reason] = Object.values(draft.refused.value);
  if (reason) throw refusal(reason);
  return isPlaced;
}

async function place(order: VisitorsOrder) {
  const { id } = order;
  const draft = await draftOf(order);
  if (!isWanted(id)) return;
  if (!draft.id) return visitorsOrders.drop(id);
  appEvents.emit('orders:DRAFTS');
  const ends = [
    draft.order.subscribe((seen) => isWanted(id) && visitorsOrders.change(id, { draft: seen })),
    visitorsOrders.subscribe(() => isWanted(id) || draft.end()),
  ];
  const isPlaced = await publish(draft, order).finally(() => {
    ends.forEach((end) => end());
    draft.end();
  });
  if (!isPlaced || !isWanted(id)) return;
  visitorsOrders.change(id, { isPlaced });
  const files = await sendFiles(order.files, uploadTargets.customerFiles(draft.id));
  if (!isWanted(id)) return;
  if (files.length > 0) visitorsOrders.change(id, { files });
  else visitorsOrders.drop(id);
}

/**
 * Places the orders that the customer has submitted before signing in, with their files. If one is
 * unanswered, the next call goes on from there; a refused one waits for the customer.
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

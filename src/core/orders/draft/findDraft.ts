import { Orders } from '..';
import { isRefusal, timeoutError } from '../../http/apiError';
import { later } from '../../later';
import type { OrderDraft } from '../../records/orderDraft';
import { holds } from './draftFields';

/** How many times a new draft is read, and the pause between two readings. */
const LOOKS = 10;
const PAUSE_MS = 500;

/** Reads a draft that the server has just created, and may show only a moment later. */
export async function readNewDraft(id: number) {
  for (let look = 0; look < LOOKS; look++) {
    if (look > 0) await later(PAUSE_MS);
    try {
      return await Orders.getOrder(id);
    } catch (failure) {
      if (!isRefusal(failure)) throw failure;
    }
  }
  throw timeoutError;
}

/** The newest draft, if it was made with these values and nobody has worked on it since. */
export async function findDraft(values: OrderDraft) {
  const drafts = Orders.getOrders('draft', null, '-create_date');
  if (!(await drafts.load())) throw drafts.state.failure;
  const [newest] = drafts.objects;
  const draft = newest && (await readNewDraft(newest.id));
  return draft && holds(draft, { topic: null, subject: null, ...values }) ? draft : undefined;
}

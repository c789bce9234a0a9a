import { signedOut } from '../../auth/session';
import { appEvents } from '../../live/appEvents';
import { AutoSavedDraft, type DraftForm } from './AutoSavedDraft';
import { VisitorsDraft } from './VisitorsDraft';
import { visitorsOrder } from './visitorsOrder';

/** Drafts whose forms were closed while the server did not have everything. */
const left = new Set<AutoSavedDraft>();
signedOut.subscribe(() => left.clear());

/** The draft as its form was left, or as it is given. */
export function openDraftForm(form: DraftForm) {
  const { order, isGuest } = form;
  if (order) return [...left].find(({ id }) => id === order.id) ?? new AutoSavedDraft(form);
  if (!isGuest && !visitorsOrder.isBegun) return new AutoSavedDraft(form);
  const begun = [...left].find((draft) => draft instanceof VisitorsDraft && !draft.id);
  return begun ?? new VisitorsDraft(form);
}

/** Saves the last changes after the form has closed, however long that takes. */
export async function leaveDraftForm(draft: AutoSavedDraft) {
  if (draft.isGuest) draft.end();
  if (draft.isOver || draft.isDiscarded) return;
  if (draft.id) appEvents.emit('orders:DRAFTS');
  if (draft.isSaved) return;
  left.add(draft);
  await draft.settled();
  if (draft.isSaved) left.delete(draft);
  appEvents.emit('orders:DRAFTS');
}

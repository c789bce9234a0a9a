import { signedOut } from '../../auth/session';
import { appEvents } from '../../live/appEvents';
import { AutoSavedDraft, type DraftForm } from './AutoSavedDraft';
import { VisitorsDraft } from './VisitorsDraft';
import { visitorsOrder } from './visitorsOrder';

/** Drafts whose forms were closed while the server did not have everything, by id. */
const left = new Map<number, AutoSavedDraft>();
signedOut.subscribe(() => left.clear());

/** The draft as its form was left, or as it is given. */
export function openDraftForm(form: DraftForm) {
  if (form.order) return left.get(form.order.id ?? 0) ?? new AutoSavedDraft(form);
  return form.isGuest || visitorsOrder.isBegun ? new VisitorsDraft(form) : new AutoSavedDraft(form);
}

/** Saves the last changes after the form has closed, however long that takes. */
export async function leaveDraftForm(draft: AutoSavedDraft) {
  if (draft.isGuest) draft.end();
  if (draft.isOver) return;
  const { id } = draft;
  if (id) appEvents.emit('orders:DRAFTS');
  if (draft.isSaved) return;
  if (id) left.set(id, draft);
  await draft.settled();
  if (id && left.get(id) === draft && draft.isSaved) left.delete(id);
  appEvents.emit('orders:DRAFTS');
}

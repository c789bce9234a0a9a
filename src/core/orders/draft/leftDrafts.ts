import { signedOut } from '../../auth/session';
import { appEvents } from '../../live/appEvents';
import { AutoSavedDraft, type DraftForm } from './AutoSavedDraft';
import { VisitorsDraft } from './VisitorsDraft';
import { visitorsOrders } from './visitorsOrders';

/** Drafts whose forms were closed while the server did not have everything. */
const left = new Set<AutoSavedDraft>();
signedOut.subscribe(() => left.clear());

/** The draft that was left unsaved when its form was closed, or else one made from `form`. */
export function openDraftForm(form: DraftForm) {
  const { order, isGuest } = form;
  if (order) {
    // One that is being deleted would take no more changes.
    const goesOn = ({ id, state }: AutoSavedDraft) =>
      id === order.id && !state.value.unsaved.includes('deletion');
    return [...left].find(goesOn) ?? new AutoSavedDraft(form);
  }
  const { begun } = visitorsOrders;
  if (!begun && !isGuest) return new AutoSavedDraft(form);
  const isBegun = (draft: AutoSavedDraft) =>
    draft instanceof VisitorsDraft && draft.begunId === begun?.id;
  return [...left].find(isBegun) ?? new VisitorsDraft(form, begun);
}

/** An order that is open in a form is no longer placed automatically. The form gets its files. */
export function takeBack(draft: AutoSavedDraft) {
  if (draft instanceof VisitorsDraft) {
    visitorsOrders.change(draft.begunId, { agreed: undefined, refusal: undefined });
  }
  const { id } = draft;
  const waiting = id && visitorsOrders.value.find((order) => order.draft?.id === id);
  if (!waiting) return;
  visitorsOrders.drop(waiting.id);
  draft.files.next([...draft.files.value, ...waiting.files]);
}

/** Saves the last changes after the form has closed, however long that takes. */
export async function leaveDraftForm(draft: AutoSavedDraft) {
  if (draft.isGuest) draft.end();
  if (draft.isOver) return;
  // A writer is hired with the order that was opened for them, not with the next one.
  if (draft instanceof VisitorsDraft && !draft.isBegun) {
    visitorsOrders.change(draft.begunId, { writer: undefined });
  }
  if (draft.id) appEvents.emit('orders:DRAFTS');
  if (draft.isSaved) return;
  left.add(draft);
  await draft.settled();
  if (draft.isSaved) left.delete(draft);
  appEvents.emit('orders:DRAFTS');
}

import { Auth } from '../auth';

/** The signed-in user's id as analytics want it; a visitor has none. */
export function customerId() {
  const id = Auth.currentUserValue?.id;
  return id === undefined ? undefined : String(id);
}

import { Auth } from '../auth';

/** The signed-in user as analytics name him; a visitor has no id. */
export function customerId() {
  const id = Auth.currentUserValue?.id;
  return id === undefined ? undefined : String(id);
}

import { getStateFromPath } from '@react-navigation/native';
import { linking } from '../navigation/linking';

/** The screens that the browser's address names. Phones open links through `linking`. */
export function stateFromAddress() {
  const page = globalThis.location;
  return page ? getStateFromPath(page.pathname + page.search, linking.config) : undefined;
}

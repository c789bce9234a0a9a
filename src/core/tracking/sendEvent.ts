import { logged } from '../log';
import { push } from './analytics';

/** Sends an analytics event that nothing waits for. */
export function sendEvent(name: string, params?: Parameters<typeof push>[1]) {
  push(name, params).catch(logged(`Event ${name}`));
}

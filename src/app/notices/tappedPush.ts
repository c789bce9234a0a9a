import { log, logged } from '@/core/log';
import { openApp } from '../gates/store';
import { openDestination } from '../links/openDestination';

/** The data of a push message that the user tapped. */
export interface PushData {
  type?: string;
  /** The order's id. */
  id?: string;
  chat_id?: string;
}

/** Opens what a tapped push is about. */
export function navigatePush({ type, id, chat_id }: PushData) {
  if (type === 'order') openDestination({ to: 'order', id });
  else if (type === 'chat') openDestination({ to: 'chat', id: chat_id, orderId: id });
  else if (type !== 'update') log('Unknown push', type);
  else openApp().catch(logged('Open the store'));
}

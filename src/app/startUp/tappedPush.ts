import { Auth } from '@/core/auth';
import { isGateOpen, navigate } from '@/core/navigation';
import { openApp } from '../gates/store';

/** The data of a push message that the user tapped. */
export interface PushData {
  type?: string;
  /** The order's id. */
  id?: string;
  chat_id?: string;
}

/** Opens what a tapped push is about, for whoever is signed in. */
export function navigatePush({ type, id, chat_id }: PushData) {
  if (type === 'update') {
    openApp().catch((failure: unknown) => console.log('Store err', failure));
    return;
  }
  if (!Auth.currentUserValue || isGateOpen()) return;
  if (type === 'order' && id) navigate('OrderScreen', { id });
  else if (type === 'chat' && chat_id) navigate('Chat', { chat: { chat_id, order_id: id } });
  else console.log('Unknown push', type);
}

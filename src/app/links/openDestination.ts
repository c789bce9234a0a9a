import { Auth } from '@/core/auth';
import { needSignIn, session } from '@/core/auth/session';
import { openChat } from '@/core/chats/openChat';
import { idFrom } from '@/core/http/idFrom';
import { isAppClosed, navigate } from '@/core/navigation';
import { tryAgain } from '@/core/tryAgain';

/** What a link, a tapped push or a notice can open. Ids are as they came from outside. */
export type Destination =
  /** `isOffer` opens it for a writer who may bid. */
  | { to: 'order'; id: unknown; isOffer?: boolean; showPrivateModal?: boolean }
  | { to: 'chat'; id: unknown; orderId?: unknown }
  | { to: 'chats' | 'balance' | 'noticeSettings' };

/**
 * Opens a screen for the signed-in user; if the session has ended, once they have signed in again.
 * Returns whether there was something to open.
 */
export function openDestination(destination: Destination): boolean {
  if (!Auth.currentUserValue || isAppClosed()) return false;
  if (session.isInterrupted) {
    needSignIn();
    tryAgain(() => openDestination(destination), 0);
    return true;
  }
  switch (destination.to) {
    case 'order': {
      const { isOffer, showPrivateModal } = destination;
      const id = idFrom(destination.id);
      if (!id) return false;
      navigate('OrderScreen', { id, showPrivateModal, status: isOffer ? 'available' : undefined });
      return true;
    }
    case 'chat': {
      const chat_id = idFrom(destination.id);
      if (!chat_id) return false;
      const order_id = idFrom(destination.orderId);
      openChat({ chat: { chat_id, order_id }, order_id });
      return true;
    }
    case 'chats':
      navigate('Chats');
      return true;
    case 'balance':
      navigate('UserBalanceScreen');
      return true;
    case 'noticeSettings':
      navigate('NotificationSettings', { tab: 'popup' });
      return true;
  }
}

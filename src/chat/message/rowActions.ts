import { createContext, use } from 'react';
import type { ShownQuote, ShownMessage } from '@/core/chats/ShownMessage';

/** What all rows of a chat need to know, and what they can do. */
export interface RowActions {
  userId?: number;
  /** The server's id of the oldest message that the user has not read. */
  firstUnreadId?: number;
  /** The server has messages before the oldest one. */
  hasEarlier: boolean;
  /** A swipe answers a message. */
  canReply: boolean;
  messageReply: (message: ShownMessage) => void;
  scrollToReply: (quoted: ShownQuote) => void;
  messageResend: (message: ShownMessage, action: 'resend' | 'delete') => unknown;
}

export const RowActionsContext = createContext<RowActions | null>(null);

export function useRowActions(): RowActions {
  const actions = use(RowActionsContext);
  if (!actions) throw new Error('A message is drawn outside a chat');
  return actions;
}

/** Whether somebody is the user; ids come as numbers and as texts. */
export const isSameId = (one?: string | number, other?: string | number) =>
  one !== undefined && other !== undefined && Number(one) === Number(other);

/** Whether a message can be replied to: that needs the server's id, which an unsent one lacks. */
export const isAnswerable = ({ id, system }: ShownMessage) => id !== undefined && !system;

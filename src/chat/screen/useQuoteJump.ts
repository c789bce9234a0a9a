import { useEffect, useRef } from 'react';
import type { LiveChat } from '@/core/chats/LiveChat';
import type { ShownMessage, ShownQuote } from '@/core/chats/ShownMessage';
import type { ConversationHandle } from '../conversation/Conversation';
import { isSameId } from '../message/rowActions';

const MARKED_MS = 2000;

/** Leads from a quote to the message itself and marks that for a moment. */
export function useQuoteJump(chat: LiveChat, list: { current: ConversationHandle | null }) {
  const unmark = useRef<() => void>(undefined);
  useEffect(() => () => unmark.current?.(), []);

  return (quoted: ShownQuote) => {
    const isQuoted = ({ id }: ShownMessage) => isSameId(id, quoted.id);
    const message = chat.state.value.messages.find(isQuoted);
    if (!message) return;
    const { _id: msg } = message;
    const mark = (value: boolean) =>
      chat.dispatch({ type: 'HIGHLIGHT_MESSAGE', payload: { msg, value } });

    unmark.current?.();
    list.current?.show(String(msg));
    mark(true);
    const timer = setTimeout(() => unmark.current?.(), MARKED_MS);
    unmark.current = () => {
      clearTimeout(timer);
      unmark.current = undefined;
      mark(false);
    };
  };
}

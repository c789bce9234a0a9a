import { useSyncExternalStore } from 'react';
import type { ChatState } from './ChatState';
import type { LiveChat } from './LiveChat';

/** A part of an open chat; the component is drawn again when that part changes. */
export const useChat = <Part>({ state }: LiveChat, part: (state: ChatState) => Part) =>
  useSyncExternalStore(
    (redraw) => state.subscribe(redraw),
    () => part(state.value),
  );

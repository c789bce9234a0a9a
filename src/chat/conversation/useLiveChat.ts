import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { liveChat } from '@/core/chats/LiveChat';
import { appState, onAppStateChange } from '@/platform/device/appState';

/** An open chat, for as long as the screen is there. */
export function useLiveChat(id: number) {
  const [chat] = useState(() => liveChat(id));
  const isFocused = useIsFocused();
  const isActive = useSyncExternalStore(onAppStateChange, appState) === 'active';
  useEffect(() => chat.open(), [chat]);
  useEffect(() => (isFocused && isActive ? chat.watch() : undefined), [chat, isFocused, isActive]);
  return chat;
}

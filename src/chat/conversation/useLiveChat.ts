import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { LiveChat } from '@/core/chats/LiveChat';
import { appState, onAppStateChange } from '@/platform/device/appState';

/** An open chat, for as long as the screen is there. */
export function useLiveChat(...options: ConstructorParameters<typeof LiveChat>) {
  const [chat] = useState(() => new LiveChat(...options));
  const isFocused = useIsFocused();
  useEffect(() => chat.open(), [chat]);
  useEffect(() => {
    const tell = () => chat.watch(isFocused && appState() === 'active');
    tell();
    return onAppStateChange(tell);
  }, [chat, isFocused]);
  return chat;
}

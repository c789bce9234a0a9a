import { useState } from 'react';
import { gb } from '@/core/settings/featureFlags';
import { loadLater } from '@/ui/loadLater';
import { ScreenLoading } from '@/ui/ScreenLoading';

const ChatScreenNew = loadLater(() => import('./screen/ChatScreenNew'), ScreenLoading);
const ChatScreen = loadLater(() => import('./older/ChatScreen'), ScreenLoading);

/** The flag may come after the first chat was opened: it chooses anew for each one. */
export function ChatOfFlag() {
  const [{ Screen }] = useState(() => ({
    Screen: gb.isOn('app_new_chat') ? ChatScreenNew : ChatScreen,
  }));
  return <Screen />;
}

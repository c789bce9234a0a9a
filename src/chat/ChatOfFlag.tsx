import { useState } from 'react';
import { gb } from '@/core/settings/featureFlags';
import { loadLater } from '@/ui/loadLater';
import { ScreenLoading } from '@/ui/ScreenLoading';

const ChatScreenNew = loadLater(() => import('./screen/ChatScreenNew'), ScreenLoading);
const ChatScreen = loadLater(() => import('./older/ChatScreen'), ScreenLoading);

/** Opens the present or the older chat. The flag is read for each chat, as it may arrive late. */
export function ChatOfFlag() {
  const [{ Screen }] = useState(() => ({
    Screen: gb.isOn('app_new_chat') ? ChatScreenNew : ChatScreen,
  }));
  return <Screen />;
}

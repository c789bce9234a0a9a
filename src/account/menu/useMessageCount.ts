import { useEffect, useState } from 'react';
import { logged } from '@/core/log';
import { messengerUnreadCount, onMessengerUnreadCount } from '@/platform/messenger/messenger';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

/** How many conversations with support have something new. */
export function useMessageCount() {
  const [count, setCount] = useState(0);

  useEffect(() => {
    const show = (latest: number) => {
      easeOnIOS();
      setCount(latest);
    };
    messengerUnreadCount().then(show, logged('Count messages of the support'));
    return onMessengerUnreadCount(show);
  }, []);

  return count;
}

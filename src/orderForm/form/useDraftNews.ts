import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Ws } from '@/core/live/socket';
import { useSubscription } from '@/core/live/useSubscription';
import { logged } from '@/core/log';
import { useReadOnReturn } from '@/ui/useAppReturn';

/** Reads what another phone has made of a draft: when its page comes into view, and after a gap. */
export function useDraftNews(form: { readAgain: () => Promise<unknown> }) {
  const isShown = useIsFocused();
  const read = () => {
    if (isShown) void form.readAgain().catch(logged('Read a draft'));
  };
  const readNow = useEffectEvent(read);
  useEffect(() => readNow(), [isShown]);
  // Not when a change of this phone shows late: the reply would undo what was chosen since.
  useSubscription<void>((listener) => Ws.reopened.subscribe(listener), read);
  useReadOnReturn(read);
}

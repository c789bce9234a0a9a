import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAfterGap } from '@/core/live/useAfterGap';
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
  useAfterGap(read);
  useReadOnReturn(read);
}

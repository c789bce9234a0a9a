import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAfterGap } from '@/core/live/useAfterGap';
import { logged } from '@/core/log';
import type { Draft } from '@/core/orders/draft/Draft';

/** Reads what another phone has made of a draft when its page comes into view, and after an outage. */
export function useDraftNews(draft: Draft) {
  const read = useCallback(() => void draft.read().catch(logged('Read a draft')), [draft]);
  useFocusEffect(read);
  useAfterGap(read);
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAfterGap } from '@/core/live/useAfterGap';
import { logged } from '@/core/log';
import { useReadOnReturn } from '@/ui/useAppReturn';

/** Reads what another phone has made of a draft: when its page comes into view, and after a gap. */
export function useDraftNews(form: { readAgain: () => Promise<unknown> }) {
  const read = useCallback(() => void form.readAgain().catch(logged('Read a draft')), [form]);
  useFocusEffect(read);
  useAfterGap(read);
  useReadOnReturn(read);
}

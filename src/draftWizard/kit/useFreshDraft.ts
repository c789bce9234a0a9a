import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { useWizard } from '../model/useWizard';

/** Reads the draft when the step comes into view and when another one covers it. */
export function useFreshDraft({ isQuiet = false } = {}) {
  const { draft } = useWizard();
  useFocusEffect(
    useCallback(() => {
      const read = () => void draft.read().catch(isQuiet ? () => undefined : handleError);
      read();
      return read;
    }, [draft, isQuiet]),
  );
}

import { useEffect, useState } from 'react';
import type { FileQueueObject } from '../FileQueueObject';

/** Draws a list again whenever one of its uploads gets on. */
export function useUploadStates(uploads: FileQueueObject[]) {
  const [states, setStates] = useState<(string | undefined)[]>([]);
  useEffect(() => {
    const read = () => setStates(uploads.map(({ state }) => state.status));
    const ends = uploads.map(({ changes }) => changes.subscribe(read));
    return () => ends.forEach((end) => end());
  }, [uploads]);
  return { isSending: states.includes('progress') };
}

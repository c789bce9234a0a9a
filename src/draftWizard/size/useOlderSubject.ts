import { useEffect, useEffectEvent } from 'react';
import type { Step } from '../model/useStep';

/**
 * Older drafts hold their subject as a directory value or in another field. It is saved again as
 * the text that this step shows.
 */
export function useOlderSubject({ order, directory, update }: Step, isOlderStep: boolean) {
  const repair = useEffectEvent(() => {
    if (isOlderStep || !order?.status || order.subject || !directory?.subjects.length) return;
    const listed = directory.subjects.find(({ value }) => value === order.category)?.title;
    const subject = order.subject_other_description ?? listed;
    if (subject) void update({ subject });
  });
  useEffect(() => repair(), [order]);
}

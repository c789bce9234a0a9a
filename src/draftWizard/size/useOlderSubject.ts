import { useEffect, useEffectEvent } from 'react';
import type { Step } from '../model/useStep';

/** Older drafts have their subject as a directory value, or as a text apart: it is written anew. */
export function useOlderSubject({ order, directory, update }: Step, isOlderStep: boolean) {
  const repair = useEffectEvent(() => {
    if (isOlderStep || !order?.status || order.subject || !directory?.subjects.length) return;
    const listed = directory.subjects.find(({ value }) => value === order.category)?.title;
    const subject = order.subject_other_description ?? listed;
    if (subject) void update({ subject });
  });
  useEffect(() => repair(), [order]);
}

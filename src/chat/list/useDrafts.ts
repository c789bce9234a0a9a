import { useEffect, useState } from 'react';
import { draftOf } from '@/core/chats/unsent';
import { useAppEvents } from '@/core/live/useAppEvents';

/** Unsent texts by the chat's id; read again when a chat was left or has sent waiting messages. */
export function useDrafts(chatIds: number[]) {
  const [drafts, setDrafts] = useState<Record<string, string | undefined>>({});
  const [visits, setVisits] = useState(0);
  useAppEvents(['chatList'], () => setVisits((count) => count + 1));
  const ids = chatIds.join();
  useEffect(() => {
    let isLatest = true;
    const lookUp = async (id: string) => [id, await draftOf(Number(id))] as const;
    const texts = Promise.all(ids.split(',').filter(Boolean).map(lookUp));
    void texts.then((found) => isLatest && setDrafts(Object.fromEntries(found)));
    return () => {
      isLatest = false;
    };
  }, [ids, visits]);
  return drafts;
}

import { useEffect, useState } from 'react';
import { UnsentText } from '@/core/chats/UnsentText';

/** What was typed in chats and not sent, by the chat's id; looked up again with a new `version`. */
export function useDrafts(chatIds: number[], version: unknown) {
  const [drafts, setDrafts] = useState<Record<string, string | undefined>>({});
  const ids = chatIds.join();
  useEffect(() => {
    let isLatest = true;
    const lookUp = async (id: string) => [id, await new UnsentText(Number(id)).restore()] as const;
    const texts = Promise.all(ids.split(',').filter(Boolean).map(lookUp));
    void texts.then((found) => isLatest && setDrafts(Object.fromEntries(found)));
    return () => {
      isLatest = false;
    };
  }, [ids, version]);
  return drafts;
}

import { useEffect, useEffectEvent, useState } from 'react';
import { Storage } from '@/core/storage';

/** What was typed in chats and not sent, by the chat's id; read again whenever `version` changes. */
export function useDrafts(chatIds: number[], version: unknown) {
  const [drafts, setDrafts] = useState<Record<number, string>>({});
  const read = useEffectEvent(async (isLatest: () => boolean) => {
    const texts = await Promise.all(
      chatIds.map(async (id) => [id, (await Storage.getData(`chat-${id}`)) ?? ''] as const),
    );
    if (isLatest()) setDrafts(Object.fromEntries(texts));
  });
  const ids = chatIds.join();
  useEffect(() => {
    let isLatest = true;
    void read(() => isLatest);
    return () => {
      isLatest = false;
    };
  }, [ids, version]);
  return drafts;
}

import { useEffect, useEffectEvent, useState } from 'react';
import type { Orders } from '@/core/orders';
import { untilShown } from '@/core/saving/readShown';
import { useChangeEffect } from '@/ui/useChangeEffect';
import { commentUnderWay, findComment, newestDate, sendComment } from './sendComment';
import { useKeptText } from './useKeptText';

/** What the customer adds to an order, from the writing until the list of its comments has it. */
export function useNewComment(order: number, list: ReturnType<typeof Orders.getOrderComments>) {
  const { data } = list.state;
  const comments = data?.objects ?? [];
  /** It goes on when the page is left, and is followed again on coming back. */
  const [sending, setSending] = useState(() => commentUnderWay(order));
  /** The date of the newest comment before this one. */
  const [since, setSince] = useKeptText(`commentBefore${order}`);
  const [unsent, setUnsent] = useKeptText(`unsentComment${order}`);
  /** What the server has taken. Its list may show it a moment later. */
  const [sent, setSent] = useState('');

  const end = useEffectEvent(async (isSent: boolean) => {
    if (isSent) {
      setSent(unsent);
      setUnsent('');
      // The next one may have the same words: it must not be taken for this one.
      await untilShown(
        () => list.refresh(),
        (isRead) => !isRead || newestDate(list.objects) > since,
      );
    }
    setSending(undefined);
  });
  useEffect(() => void sending?.then(end), [sending]);
  // The answer may have been lost.
  const hasArrived = findComment(comments, unsent, since) !== undefined;
  useChangeEffect(() => hasArrived && setUnsent(''), [hasArrived]);

  return {
    isSending: sending !== undefined,
    unsent,
    sent: newestDate(comments) > since ? '' : sent,
    drop: () => setUnsent(''),
    send(text: string) {
      const isSentAgain = text === unsent;
      setSent('');
      setUnsent(text);
      // Comments that could not be read yet are older, too, and one may have the same words.
      if (!isSentAgain) setSince(data ? newestDate(comments) : new Date().toISOString());
      setSending(sendComment(order, text, isSentAgain ? since : undefined));
    },
  };
}

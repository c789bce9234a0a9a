import { useEffect, useEffectEvent, useState } from 'react';
import type { Orders } from '@/core/orders';
import { refreshWhenShown } from '@/core/saving/readUntilShown';
import { useChangeEffect } from '@/ui/useChangeEffect';
import { commentUnderWay, findComment, newestDate, sendComment } from './sendComment';
import { useKeptText } from './useKeptText';

/** A comment that the customer adds to an order, until the list of comments shows it. */
export function useNewComment(order: number, list: ReturnType<typeof Orders.getOrderComments>) {
  const { data } = list.state;
  const comments = data?.objects ?? [];
  /** Sending goes on when the screen is closed; a screen that opens meanwhile follows it, too. */
  const [sending, setSending] = useState(() => commentUnderWay(order));
  /** The date of the newest comment before this one. */
  const [since, setSince] = useKeptText(`commentBefore${order}`);
  const [unsent, setUnsent] = useKeptText(`unsentComment${order}`);
  /** The comment that the server has accepted. Its list may show it only a moment later. */
  const [sent, setSent] = useState('');

  const end = useEffectEvent(async (isSent: boolean) => {
    if (isSent) {
      setSent(unsent);
      setUnsent('');
      // Until the list shows this comment, a next one with the same text could be mistaken for it.
      await refreshWhenShown(
        () => list.refresh(),
        (isRead) => !isRead || newestDate(list.objects) > since,
      );
    }
    setSending(undefined);
  });
  useEffect(() => void sending?.then(end), [sending]);
  // The comment may have arrived although the reply was lost.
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
      // If the comments are not loaded, all up to now count as older: one may have the same text.
      if (!isSentAgain) setSince(data ? newestDate(comments) : new Date().toISOString());
      setSending(sendComment(order, text, isSentAgain ? since : undefined));
    },
  };
}

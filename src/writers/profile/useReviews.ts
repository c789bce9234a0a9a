import { useState } from 'react';
import { Auth } from '@/core/auth';
import { sendEvent } from '@/core/tracking/sendEvent';
import { Writers } from '@/core/writers';
import { usePagedList } from '@/ui/lists/usePagedList';

interface ReviewOrder {
  comments_on_top: boolean;
  /** Only reviews with this mark. */
  rate?: number;
}

const USUAL: ReviewOrder = { comments_on_top: true };

/** A writer's reviews, page by page, in the order that the reader chose. */
export function useReviews(writer: number) {
  const reviews = usePagedList(() =>
    Writers.getReviewExecutors(writer, USUAL.comments_on_top, !Auth.currentUserValue),
  );
  const [wasSorted, setWasSorted] = useState(false);

  /** Sorts or filters the reviews; without a change they return to their usual order. */
  const rearrange = async (change?: Partial<ReviewOrder>) => {
    const isDone = await (change
      ? reviews.pager.filter(change)
      : reviews.pager.filterForce({ writer, ...USUAL }));
    if (!isDone) return;
    setWasSorted(true);
    sendEvent('app_sort_reviews');
  };

  return { ...reviews, order: reviews.query as unknown as ReviewOrder, wasSorted, rearrange };
}

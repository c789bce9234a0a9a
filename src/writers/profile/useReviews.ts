import { useEffect, useEffectEvent, useState } from 'react';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/failures/errorHandler';
import type { InfiniteList } from '@/core/lists/infiniteList';
import type { Review } from '@/core/records/writer';
import { sendEvent } from '@/core/tracking/sendEvent';
import { useInfiniteList } from '@/ui/lists/useInfiniteList';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { Writers } from '../Writers';

interface ReviewOrder {
  comments_on_top: boolean;
  /** Only reviews with this mark. */
  rate?: number;
}

const USUAL: ReviewOrder = { comments_on_top: true };

/** After a failure the list keeps the query that the rows on the screen answer. */
async function keepingQuery(list: InfiniteList<Review>, load: () => Promise<unknown>) {
  const { options } = list;
  try {
    await load();
  } catch (failure) {
    list.options = options;
    throw failure;
  }
}

/** A writer's reviews, page by page, in the order that the reader chose. */
export function useReviews(writer: number) {
  const { list, data, show, ...paged } = useInfiniteList(() =>
    Writers.getReviewExecutors(writer, USUAL.comments_on_top, !Auth.currentUserValue),
  );
  const [order, setOrder] = useState(USUAL);
  const [isSorting, setSorting] = useState(false);
  const [wasSorted, setWasSorted] = useState(false);

  const open = useEffectEvent(() => void paged.load());
  useEffect(() => open(), []);

  /** Sorts or filters the reviews; without a change they return to their usual order. */
  const rearrange = async (change?: Partial<ReviewOrder>) => {
    setSorting(true);
    try {
      await keepingQuery(list, () =>
        change ? list.filter(change) : list.filterForce({ writer, ...USUAL }),
      );
      easeOnIOS();
      show();
      setOrder(change ? { ...order, ...change } : USUAL);
      setWasSorted(true);
      sendEvent('app_sort_reviews');
    } catch (failure) {
      handleError(failure);
    }
    setSorting(false);
  };

  return { ...paged, rows: data?.objects, order, isSorting, wasSorted, rearrange };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { push } from '@/core/analytics';
import { Auth } from '@/core/auth';
import { handleError } from '@/core/errorHandler';
import type { InfiniteList } from '@/core/infiniteList';
import type { Review } from '@/core/records/writer';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { Writers } from '../Writers';

interface ReviewOrder {
  comments_on_top: boolean;
  /** Only reviews with this mark. */
  rate?: number;
}

const USUAL: ReviewOrder = { comments_on_top: true };

/** After a failure the pager keeps the query that the rows on the screen answer. */
async function keepingQuery(pager: InfiniteList<Review>, load: () => Promise<unknown>) {
  const { options } = pager;
  try {
    await load();
  } catch (failure) {
    pager.options = options;
    throw failure;
  }
}

/** A writer's reviews, page by page, in the order that the reader chose. */
export function useReviews(writer: number) {
  const [pager] = useState(() =>
    Writers.getReviewExecutors(writer, USUAL.comments_on_top, !Auth.currentUserValue),
  );
  const [rows, setRows] = useState<Review[]>();
  const [order, setOrder] = useState(USUAL);
  const [hasFailed, setFailed] = useState(false);
  /** What is under way beside the first page. */
  const [work, setWork] = useState<'refresh' | 'more' | 'order'>();

  const show = () => {
    easeOnIOS();
    setRows(pager.objects);
    setFailed(false);
  };

  // The list itself says when it could not be loaded.
  const load = () => pager.load().then(show, () => setFailed(true));
  const open = useEffectEvent(() => void load());
  useEffect(() => open(), []);

  /** Resolves to whether the rows have come. */
  const read = async (kind: typeof work, change: () => Promise<unknown>) => {
    setWork(kind);
    try {
      await keepingQuery(pager, change);
      show();
      return true;
    } catch (failure) {
      handleError(failure);
      return false;
    } finally {
      setWork(undefined);
    }
  };

  return {
    rows,
    order,
    hasFailed,
    work,
    load,
    refresh: () => read('refresh', () => pager.filter()),
    loadMore: () => {
      if (pager.hasMore && !work) void read('more', () => pager.loadMore());
    },
    /** Sorts or filters the reviews; without a change they return to their usual order. */
    rearrange: async (change?: Partial<ReviewOrder>) => {
      const isDone = await read('order', () =>
        change ? pager.filter(change) : pager.filterForce({ writer, ...USUAL }),
      );
      if (!isDone) return;
      setOrder(change ? { ...order, ...change } : USUAL);
      void push('app_sort_reviews');
    },
  };
}

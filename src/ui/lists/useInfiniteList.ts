import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type { InfiniteList, ListData } from '@/core/lists/infiniteList';

/** A paged list as its screen shows it. The first failure is the screen's to show. */
export function useInfiniteList<Row extends object, Extra>(create: () => InfiniteList<Row, Extra>) {
  const [list] = useState(create);
  /** Nothing until the first reply. */
  const [data, setData] = useState<ListData<Row, Extra>>();
  const [hasFailed, setFailed] = useState(false);
  const [isLoadingMore, setLoadingMore] = useState(false);

  const show = () => setData(list.data);

  /** Reads the first page again. */
  const load = async () => {
    try {
      await list.filter();
      show();
    } catch (failure) {
      if (data) handleError(failure);
      setFailed(true);
    }
  };

  return {
    list,
    data,
    hasFailed: hasFailed && !data,
    isLoadingMore,
    load,
    /** Shows what was changed in the list itself. */
    show,

    async loadMore() {
      if (!list.hasMore || isLoadingMore) return;
      setLoadingMore(true);
      await list.loadMore().then(show, handleError);
      setLoadingMore(false);
    },
  };
}

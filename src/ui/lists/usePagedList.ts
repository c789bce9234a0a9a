import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import type { InfiniteList } from '@/core/lists/infiniteList';
import type { AppEvents } from '@/core/live/appEvents';
import { useAppEvents } from '@/core/live/useAppEvents';
import { useWhenOutdated } from '@/core/live/useWhenOutdated';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

interface PagedListOptions {
  /** App events after which the rows are read again. */
  reloadOn?: readonly (keyof AppEvents)[];
  /** The id of a record: other records' events do not count. */
  reloadAbout?: number;
  reloadDelayMs?: number;
  /** Live frames change the rows: after a gap in the stream they are read again. */
  isLive?: boolean;
  /** Called before the first rows are read; returns further keys for the query. */
  startWith?: InfiniteList<object>['startWith'];
}

/** The server takes a moment to put what has just changed into its lists. */
export const RELOAD_DELAY_MS = 1000;

/** What a paged list shows now, for `PagedList`; its `pager` reads and changes the rows. */
export function usePagedList<Row extends object, Extra>(
  create: () => InfiniteList<Row, Extra>,
  options: PagedListOptions = {},
) {
  const { reloadOn = [], reloadAbout, reloadDelayMs = RELOAD_DELAY_MS } = options;
  const { isLive = false, startWith } = options;
  const [pager] = useState(() => {
    const list = create();
    list.startWith = startWith;
    return list;
  });
  const [subscribe] = useState(() => (redraw: () => void) => {
    let { version } = pager.state;
    return pager.changes.subscribe(() => {
      if (version !== pager.state.version && !pager.isScrolled) easeOnIOS();
      ({ version } = pager.state);
      redraw();
    });
  });
  const state = useSyncExternalStore(subscribe, () => pager.state);

  const open = useEffectEvent(() => void pager.load());
  useEffect(() => open(), []);
  useAppEvents(reloadOn, () => pager.refresh(), reloadDelayMs, reloadAbout);
  useWhenOutdated(() => (isLive || pager.state.failure) && pager.refresh());
  return { ...state, rows: state.data?.objects, pager };
}

import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type { InfiniteList, ListData, ListKeys } from '@/core/lists/infiniteList';
import { SavedView } from '@/core/lists/savedView';
import type { AppEvents } from '@/core/live/appEvents';
import { Ws } from '@/core/live/socket';
import type { ViewProps } from '@/core/records/viewTemplate';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useAppEvents } from '@/core/live/useAppEvents';
import { useLive } from '@/core/live/useLive';

interface PagedListOptions {
  /** App events after which the first page is read again. */
  reloadOn?: readonly (keyof AppEvents)[];
  reloadDelayMs?: number;
  /** Live frames change the rows: after a gap in the stream they are read again. */
  isLive?: boolean;
  /** The filter that the user keeps on the server for this list. */
  savedView?: {
    key: string;
    /** The query of the saved values, where it is not just these. */
    query?: (saved: ViewProps) => ListKeys;
  };
}

/** The server takes a moment to put what has just changed into its lists. */
const RELOAD_DELAY_MS = 1000;

const logFailure = (failure: unknown) => console.log('List', failure);

/** A paged list as its screen shows it, for `PagedList` and the bars above it. */
export function usePagedList<Row extends object, Extra>(
  create: () => InfiniteList<Row, Extra>,
  { reloadOn = [], reloadDelayMs = RELOAD_DELAY_MS, isLive = false, savedView }: PagedListOptions = {},
) {
  const [list] = useState(create);
  const [view] = useState(() => savedView && new SavedView(savedView.key));
  const [saved, setSaved] = useState<ViewProps>();
  /** Nothing until the first reply. */
  const [data, setData] = useState<ListData<Row, Extra>>();
  const [query, setQuery] = useState<ListKeys>(list.query);
  const [hasFailed, setFailed] = useState(false);
  const [isFiltering, setFiltering] = useState(false);
  const [more, setMore] = useState<'loading' | 'failed'>();
  const [newRows, setNewRows] = useState(0);
  const newIds = useRef<readonly unknown[]>([]);
  /** The load from the top under way; it tells whether it brought anything. */
  const running = useRef<Promise<boolean>>(undefined);

  const countOnly = (ids: readonly unknown[]) => {
    newIds.current = ids;
    setNewRows(ids.length);
  };
  const keepNew = (isNew: (id: unknown) => boolean) => countOnly(newIds.current.filter(isNew));

  /** Shows what has changed in rows that are on the screen. */
  const show = () => setData((shown) => shown && list.data);

  /** Shows what a load from the top brings; tells whether it brought anything. */
  const read = (load: Promise<unknown>, tell = handleError) => {
    // What is new until now is among the rows of the reply.
    const known = newIds.current;
    const take = () => {
      easeOnIOS();
      keepNew((id) => !known.includes(id));
      setData(list.data);
      setQuery(list.query);
      setMore(undefined);
      return true;
    };
    const fail = (failure: unknown) => {
      if (list.isRead) tell(failure);
      setFailed(true);
      return false;
    };
    const own = load.then(take, fail).finally(() => {
      if (running.current === own) running.current = undefined;
    });
    running.current = own;
    return own;
  };

  const openSaved = () => {
    const restored = view ? view.restore() : Promise.resolve(undefined);
    const start = (props?: ViewProps) => {
      setSaved(props);
      return list.filter(props && (savedView?.query?.(props) ?? props));
    };
    return restored.then(start);
  };

  /** Reads the first page again. */
  const reload = () => read(list.isRead ? list.filter() : openSaved());

  /** Whether the rows answer the new query now; another one may have overtaken it. */
  const ask = async (load: Promise<unknown>) => {
    const { skip: _, ...asked } = list.options;
    setFiltering(true);
    const isRead = await read(load);
    setFiltering(false);
    return isRead && Object.keys(asked).every((name) => list.query[name] === asked[name]);
  };

  const open = useEffectEvent(() => void reload());
  useEffect(() => open(), []);
  const reloadLate = async () => {
    // What the user has just asked for comes first.
    await running.current;
    await read(list.isRead ? list.refresh() : openSaved(), logFailure);
  };
  useAppEvents(reloadOn, reloadLate, reloadDelayMs);
  useLive<void>(
    (listener) => Ws.reopened.subscribe(listener),
    () => isLive && void reloadLate(),
  );

  const due = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(due.current), []);

  return {
    data,
    rows: data?.objects,
    /** The sort and filter keys that the rows answer. */
    query,
    hasFailed: hasFailed && !data,
    isFiltering,
    more,
    load: reload,
    /** Reads the rows again once the server has put what has just changed into its lists. */
    reloadSoon() {
      clearTimeout(due.current);
      due.current = setTimeout(() => void reloadLate(), RELOAD_DELAY_MS);
    },

    async loadMore() {
      // Other rows have an end of their own.
      if (running.current && (await running.current)) return;
      if (!list.hasMore) return;
      setMore('loading');
      await list.loadMore().then(
        () => setMore(undefined),
        (failure: unknown) => {
          logFailure(failure);
          setMore('failed');
        },
      );
      show();
    },

    /** Adds the keys to the query. */
    filter: (keys: ListKeys) => ask(list.filter(keys)),
    /** Puts the keys in place of the query. */
    filterForce: (keys: ListKeys) => ask(list.filterForce(keys)),

    merge(id: unknown, fields: Partial<Row>, key?: string) {
      list.merge(id, fields, key);
      show();
    },
    remove(id: unknown, key?: string) {
      list.remove(id, key);
      keepNew((each) => each !== id);
      show();
    },

    /** How many rows the server has and the list does not show before it is loaded again. */
    newRows,
    countNew: (id: unknown) => countOnly([...new Set([...newIds.current, id])]),

    /** The saved values that the list has started with. */
    saved,
    saveView: (values: ViewProps) => view?.save(values),
  };
}

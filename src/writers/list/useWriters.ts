import { useState } from 'react';
import { Auth } from '@/core/auth';
import { SavedView } from '@/core/lists/savedView';
import type { AppEvents } from '@/core/live/appEvents';
import { useFrames } from '@/core/live/useFrames';
import type { Order } from '@/core/records/order';
import { sendEvent } from '@/core/tracking/sendEvent';
import { Writers } from '@/core/writers';
import { useInvitations, useWriterMarks } from '@/core/writers/marks';
import type { SheetResult } from '@/ui/filters/listValues';
import { usePagedList } from '@/ui/lists/usePagedList';
import { activityQuery } from '../filters/activityOptions';

export interface WritersListKind {
  /** All writers, the customer's favorites, or the blocked ones. */
  status: 'all' | 'my' | 'blocked';
  /** Lists whom the customer can invite to this order. */
  order?: Order;
  type?: 'position';
  /**
   * Reads the list again when a writer is blocked or unblocked. Set while the screen also has the
   * list of blocked writers.
   */
  followsBlocking?: boolean;
}

function listOf({ status, order }: WritersListKind) {
  if (!order) {
    const external_api = !Auth.currentUserValue;
    return Writers.getWriters({ list: status, ordering: 'rating', external_api });
  }
  const keys = { filter: 'all', ordering: 'availability' };
  return status === 'my'
    ? Writers.getOrderWritersFavorite(order.id, keys)
    : Writers.getOrderWriters(order.id, keys);
}

function reloadsOn({ status, followsBlocking }: WritersListKind) {
  const events: (keyof AppEvents)[] = followsBlocking ? ['writers:BLOCKED'] : [];
  return status === 'my' ? [...events, 'writers:FAVOURITE' as const] : events;
}

/** One list of writers, with what it is filtered by and what the customer has changed since. */
export function useWriters(kind: WritersListKind) {
  const { status, order } = kind;
  const [view] = useState(() => order && new SavedView(`app_invite_list_${status}`));
  const [subject, setSubject] = useState<number>();
  const [activity, setActivity] = useState<unknown>();

  const startWith = async () => {
    const saved = await view?.restore();
    setActivity(saved?.activity);
    return saved && { list: status, filter: 'all', ...activityQuery(saved.activity) };
  };
  const list = usePagedList(() => listOf(kind), {
    reloadOn: reloadsOn(kind),
    startWith,
    // Live frames say who is invited to the order.
    isLive: order !== undefined,
  });
  const { pager } = list;

  useWriterMarks(({ writer, marks }) => pager.merge(writer, marks));
  useInvitations(({ order: id, writer, invited }) => {
    if (id === order?.id) pager.merge(writer, { invited, hide: invited, disabled: !invited });
  });
  // Another phone of the customer has invited a writer, or the writer has answered.
  useFrames('bid', ({ event, object }) => {
    if (event !== 'invite' || !order || object?.order_id !== order.id || !object.state) return;
    // A writer who has accepted needs no second invitation.
    const invited = object.state === 'OPENED' || object.state === 'APPROVED';
    pager.merge(object.executor?.id, { invited, hide: invited });
  });

  return {
    list,
    subject,
    activity: typeof activity === 'string' ? activity : undefined,

    async filterBySubject(filter: string | null, [value]: number[] = []) {
      const isShown = await pager.filterForce({ list: status, ...(filter && { filter }) });
      if (isShown) setSubject(value);
    },

    async sort({ ordering }: SheetResult) {
      if (await pager.filter({ ordering })) sendEvent('app_sort_writers');
    },

    async filterByActivity(result: SheetResult) {
      const { saveDefault, reset: _, ...values } = result;
      if (saveDefault) void view?.save(values);
      const { activity: wanted } = values;
      const { ordering } = pager.options;
      const keys = { filter: 'all', ordering, ...activityQuery(wanted) };
      if (await pager.filterForce(keys)) setActivity(wanted);
    },
  };
}

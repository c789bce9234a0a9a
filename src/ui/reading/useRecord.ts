import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { isUnanswered } from '@/core/http/apiError';
import type { AppEvents } from '@/core/live/appEvents';
import { useAppEvents } from '@/core/live/useAppEvents';
import { useWhenOutdated } from '@/core/live/useWhenOutdated';
import { log } from '@/core/log';
import { tryAgain } from '@/core/tryAgain';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

/** How soon a record on the screen is read again after a lost connection. */
const RETRY_MS = 3000;

/** The changed fields, or a function that makes them from the record. */
type Change<Fields> = Partial<Fields> | ((record: Fields) => Partial<Fields>);

const withChange = <Fields>(record: Fields, change: Change<Fields>): Fields => ({
  ...record,
  ...(typeof change === 'function' ? change(record) : change),
});

interface RecordOptions<Fields> {
  /** What is known of the record before it is read. */
  known?: Fields | null;
  /** App events after which the record is read again. */
  reloadOn?: readonly (keyof AppEvents)[];
  /** Fields that stay as they were when a reply leaves them out. */
  keeps?: readonly (keyof Fields)[];
  /** Failures to read it again are not shown to the user. */
  isQuiet?: boolean;
}

/** Reads a record for a screen and keeps it up to date. `RecordFrame` draws what it returns. */
export function useRecord<Fields extends object>(
  read: () => Promise<Fields>,
  { known, reloadOn = [], keeps, isQuiet = false }: RecordOptions<Fields> = {},
) {
  const [record, setRecord] = useState(known ?? undefined);
  const [failed, setFailed] = useState<{ reason: unknown }>();
  /** A shown record was read again without a reply: it is read until one comes. */
  const isRetrying = record !== undefined && failed !== undefined && isUnanswered(failed.reason);
  const readings = useRef({ started: 0, shown: 0 });
  /**
   * Changes made during each reading. They are repeated on its reply, which may not know of them
   * yet.
   */
  const late = useRef(new Set<Change<Fields>[]>());

  const load = () => {
    const turn = (readings.current.started += 1);
    const changes: Change<Fields>[] = [];
    late.current.add(changes);

    const show = (reply: Fields) => {
      // A newer reading has been shown already.
      if (turn < readings.current.shown) return;
      readings.current.shown = turn;
      easeOnIOS();
      setRecord((shown) => {
        const kept = keeps?.map((name) => [name, shown?.[name]]);
        const latest = kept ? { ...Object.fromEntries(kept), ...reply } : reply;
        return changes.reduce<Fields>(withChange, latest);
      });
      setFailed(undefined);
    };
    const fail = (reason: unknown) => {
      if (turn < readings.current.started) return;
      if (record && !isQuiet && !isRetrying) handleError(reason);
      else log('Read a record', reason);
      setFailed({ reason: reason ?? {} });
    };
    return read()
      .then(show)
      .catch(fail)
      .finally(() => late.current.delete(changes));
  };

  const open = useEffectEvent(() => void load());
  useEffect(() => {
    open();
    const turns = readings.current;
    return () => {
      // The failure of a reading that is still under way is ignored.
      turns.started += 1;
    };
  }, []);
  useEffect(() => {
    if (!isRetrying) return;
    return tryAgain(() => open(), RETRY_MS);
  }, [isRetrying, failed]);
  useAppEvents(reloadOn, load);
  useWhenOutdated(load);

  return {
    record,
    /** Why the latest reading failed. */
    failure: failed?.reason,
    load,

    /** Shows a whole record that did not come from `read`, such as one from a live frame. */
    take(latest: Fields) {
      readings.current.shown = readings.current.started += 1;
      easeOnIOS();
      setRecord(latest);
    },

    /** Writes fields over those of the record, as a live frame or the user has changed them. */
    change(change: Change<Fields>) {
      late.current.forEach((changes) => changes.push(change));
      setRecord((shown) => shown && withChange(shown, change));
    },
  };
}

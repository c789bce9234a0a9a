import type { LegendListRef } from '@legendapp/list/react-native';
import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A list that has moved less than this still counts as being at its top. */
const TOP = 8;

interface Reading {
  version?: number;
  keepsPlace?: boolean;
  /** The key of the first row. */
  first?: string;
}

/**
 * Keeps the visible rows in place when a list is read again. It starts at its top instead when it was
 * there and has a new first row, or when it shows other rows, such as after a search. The list knows
 * its rows by their keys, so `turn`, which changes with each new start, has to be part of them.
 */
export function useScrollPlace({ version, keepsPlace, first }: Reading) {
  const scroller = useRef<LegendListRef>(null);
  const [isAtTop, setAtTop] = useState(true);
  const [last, setLast] = useState({ version: version || undefined, first, turn: 0 });
  if (version && version !== last.version) {
    const isNew = !keepsPlace || (isAtTop && first !== last.first);
    const startsOver = last.version !== undefined && isNew;
    setLast({ version, first, turn: last.turn + (startsOver ? 1 : 0) });
  }
  const { turn } = last;
  useEffect(() => {
    if (turn > 0) void scroller.current?.scrollToOffset({ offset: 0, animated: false });
  }, [turn]);

  return {
    scroller,
    turn,
    isAtTop,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setAtTop(nativeEvent.contentOffset.y <= TOP),
  };
}

import type { LegendListRef } from '@legendapp/list/react-native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A finger that has barely moved the list is still at its top. */
const TOP = 8;

interface Reading {
  version?: number;
  keepsPlace?: boolean;
  /** The key of the first row. */
  first?: string;
}

/**
 * Keeps the rows under the reader's eyes when a list is read again. At the top the newest row comes
 * into sight instead, and other rows are read from their start. The list holds on to a row that it
 * knows by its key, so the keys of a new turn must differ from those before.
 */
export function useReadersPlace({ version, keepsPlace, first }: Reading) {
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

  // The list would hold on to the former first row, and leave one that comes live above the edge.
  // It moves there once it has measured the new row, which can take it a second drawing.
  const showFirst = useEffectEvent(() => {
    const show = () => void scroller.current?.scrollToOffset({ offset: 0, animated: false });
    if (isAtTop) requestAnimationFrame(show);
  });
  useEffect(() => showFirst(), [first]);

  return {
    scroller,
    turn,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setAtTop(nativeEvent.contentOffset.y <= TOP),
  };
}

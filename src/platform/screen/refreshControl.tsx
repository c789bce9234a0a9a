import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

const PULL = 72;
/** The spinner follows more slowly than the finger. */
const DRAG = 0.5;
const SPINNER = 40;

const heightOf = (event: TouchEvent | MouseEvent) =>
  'touches' in event ? event.touches[0]?.clientY : event.clientY;

/** A browser has no such gesture: here a finger or the mouse pulls a list that is at its start. */
export function RefreshControl(props: RefreshControlProps) {
  const { refreshing, onRefresh, tintColor, progressBackgroundColor, style, children } = props;
  const frame = useRef<View>(null);
  const [pull, setPull] = useState(0);
  const refresh = useEffectEvent(() => {
    if (!refreshing) onRefresh?.();
  });

  useEffect(() => {
    const node = frame.current as unknown as HTMLElement;
    let start: number | undefined;
    let pulled = 0;

    const press = (event: TouchEvent | MouseEvent) => {
      start = node.firstElementChild?.scrollTop === 0 ? heightOf(event) : undefined;
    };
    const drag = (event: TouchEvent | MouseEvent) => {
      const height = heightOf(event);
      if (start === undefined || height === undefined) return;
      pulled = Math.min(Math.max(0, (height - start) * DRAG), PULL);
      setPull(pulled);
      // A mouse that is dragged selects text.
      if (pulled > 0) getSelection()?.empty();
    };
    const release = () => {
      if (pulled === PULL) refresh();
      start = undefined;
      pulled = 0;
      setPull(0);
    };

    const stop = new AbortController();
    const options = { signal: stop.signal, passive: true };
    for (const type of ['touchstart', 'mousedown'] as const) {
      node.addEventListener(type, press, options);
    }
    for (const type of ['touchmove', 'mousemove'] as const) {
      node.addEventListener(type, drag, options);
    }
    for (const type of ['touchend', 'touchcancel', 'mouseup', 'mouseleave'] as const) {
      node.addEventListener(type, release, options);
    }
    return () => stop.abort();
  }, []);

  const shown = refreshing ? 1 : pull / PULL;
  return (
    <View ref={frame} style={[styles.frame, style]}>
      {children}
      {shown > 0 && (
        <View
          style={[
            styles.spinner,
            {
              opacity: shown,
              top: PULL * shown - SPINNER,
              backgroundColor: progressBackgroundColor,
            },
          ]}
        >
          <ActivityIndicator
            accessibilityLabel={refreshing ? 'Refreshing' : undefined}
            color={tintColor}
            animating={refreshing}
            hidesWhenStopped={false}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 0 },
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    justifyContent: 'center',
    width: SPINNER,
    height: SPINNER,
    borderRadius: SPINNER / 2,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
    pointerEvents: 'none',
  },
});

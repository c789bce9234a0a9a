import { useEffect, useEffectEvent } from 'react';

/** Subscribes while the component is mounted. `follow` returns a function that ends it. */
export function useSubscription<Value>(
  follow: (listener: (value: Value) => void) => () => void,
  listener: (value: Value) => void,
) {
  const react = useEffectEvent(listener);
  const start = useEffectEvent(() => follow((value) => react(value)));
  useEffect(() => start(), []);
}

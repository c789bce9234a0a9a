import { useSyncExternalStore } from 'react';
import type { ValueSubject } from './stream';

/** The present value of a stream; the component is drawn again with each new one. */
export const useStream = <Value>(stream: ValueSubject<Value>) =>
  useSyncExternalStore(
    (redraw) => stream.subscribe(redraw),
    () => stream.value,
  );

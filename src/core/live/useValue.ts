import { useSyncExternalStore } from 'react';
import type { ValueSubject } from './subject';

/** The present value of a subject. The component is drawn again with each new one. */
export const useValue = <Value>(stream: ValueSubject<Value>) =>
  useSyncExternalStore(
    (redraw) => stream.subscribe(redraw),
    () => stream.value,
  );

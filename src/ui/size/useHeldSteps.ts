import { useEffect, useRef } from 'react';

export const REPEAT_MS = 100;

type Step = (by: 1 | -1, repeats: number) => void;

/** What a plus and a minus button do: one step at once, and more while they are held. */
export function useHeldSteps(step: Step) {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const isHeld = useRef(false);
  const stop = () => clearInterval(timer.current);
  useEffect(() => () => clearInterval(timer.current), []);

  return (by: 1 | -1) => ({
    onPressIn() {
      stop();
      isHeld.current = true;
      let repeats = 0;
      step(by, repeats);
      timer.current = setInterval(() => step(by, (repeats += 1)), REPEAT_MS);
    },
    onPressOut: stop,
    /** A screen reader presses without `onPressIn`, so the step is made here. */
    onPress() {
      if (!isHeld.current) step(by, 0);
      isHeld.current = false;
    },
  });
}

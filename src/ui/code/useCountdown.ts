import { useEffect, useState } from 'react';

const TICK_MS = 1000;

/** Counts down to when something may be done again. */
export function useCountdown() {
  const [endsAt, setEndsAt] = useState(0);
  const [now, setNow] = useState(0);

  // Taken from the clock: while the user reads the SMS in another app, no timer runs.
  const secondsLeft = Math.max(0, Math.ceil((endsAt - now) / TICK_MS));
  const isWaiting = secondsLeft > 0;

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, [isWaiting]);

  const countDown = (seconds: number) => {
    const start = Date.now();
    setNow(start);
    setEndsAt(seconds > 0 ? start + seconds * TICK_MS : 0);
  };

  return { secondsLeft, countDown };
}

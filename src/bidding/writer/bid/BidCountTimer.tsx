import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';

const TICK_MS = 1000;

interface BidCountTimerProps {
  /** Whole seconds that are left when it appears. */
  diff: number;
  onComplete: () => void;
}

/** A ring that empties second by second. */
export function BidCountTimer({ diff, onComplete }: BidCountTimerProps) {
  const { colors } = useThemeStyles();
  const [endsAt] = useState(() => Date.now() + diff * TICK_MS);
  const [left, setLeft] = useState(diff);
  const shown = useRef(diff);

  const tick = useEffectEvent(() => {
    if (shown.current === 0) return onComplete();
    // No timer runs while the app is in the background, so the clock tells how late it is.
    shown.current = Math.max(0, Math.round((endsAt - Date.now()) / TICK_MS));
    setLeft(shown.current);
  });
  useEffect(() => {
    const timer = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(timer);
  }, []);

  // The ring is full on the first tick and almost empty on the last.
  const fill = Math.min(1, ((diff + 1) * (left + 1) - diff) / diff ** 2);
  return (
    <ProgressRing
      value={fill}
      from={1}
      size={40}
      strokeWidth={3}
      color={colors.primary}
      track={themeColors.darkUI6}
    >
      <AppText size={left > 99 ? 10 : 12}>
        {left > 0 && `${String(left).padStart(2, '0')} s`}
      </AppText>
    </ProgressRing>
  );
}

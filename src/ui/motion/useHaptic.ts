import { type HapticKind, playHaptic } from '@/platform/touch/haptics';

/** A function that plays one haptic pattern each time it is called. */
export function useHaptic(kind: HapticKind = 'selection') {
  return () => playHaptic(kind);
}

export type HapticKind =
  'light' | 'medium' | 'heavy' | 'selection' | 'success' | 'warning' | 'error';

/** Browsers have no haptic engine: nothing is felt. */
export function playHaptic(_kind: HapticKind) {}

import { loadLater } from '../loadLater';
import type { PulseAnimationProps } from './PulseRings';

/** Rings that grow and fade without end. They are loaded after the first lists. */
export const PulseAnimation = loadLater<PulseAnimationProps>(() => import('./PulseRings'));

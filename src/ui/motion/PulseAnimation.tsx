import { loadLater } from '../loadLater';
import type { PulseAnimationProps } from './PulseRings';

/** Rings that grow and fade without end. The first lists of the app don't wait for them. */
export const PulseAnimation = loadLater<PulseAnimationProps>(() => import('./PulseRings'));

import { loadLater } from '../loadLater';
import type { PulseAnimationProps } from './PulseRings';

/** Rings that grow and fade without end. Their code is loaded when they are first drawn. */
export const PulseAnimation = loadLater<PulseAnimationProps>(() => import('./PulseRings'));

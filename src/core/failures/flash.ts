import { Subject } from '../live/subject';

export interface Flash {
  text: string;
  kind: 'danger' | 'success' | 'warning' | 'info';
  /** Milliseconds; without it, as long as the text takes to read. */
  duration?: number;
}

/** Short messages for the top of the screen; the flash host draws them. */
export const flashes = new Subject<Flash>();

/** Texts of errors to remove from the screen, because the user tries again. */
export const outdatedErrors = new Subject<string>();

export function showFlash(text: string, kind: Flash['kind'], duration?: number) {
  flashes.next({ text, kind, duration });
}

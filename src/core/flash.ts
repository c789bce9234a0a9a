import { Subject } from './stream';

export interface Flash {
  text: string;
  kind: 'danger' | 'success';
}

/** Short messages for the top of the screen; the flash host draws them. */
export const flashes = new Subject<Flash>();

export function showFlash(text: string, kind: Flash['kind']) {
  flashes.next({ text, kind });
}

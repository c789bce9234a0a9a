import { Subject } from './subject';

/** Fires when a change of this phone shows on the server only some time after it was accepted. */
export const changeShownLate = new Subject<void>();

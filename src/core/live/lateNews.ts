import { Subject } from './subject';

/** A change that the server has taken from this phone shows only now. */
export const lateNews = new Subject<void>();

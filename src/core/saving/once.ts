import { ValueSubject } from '../live/subject';
import { oneByOne } from './oneByOne';
import { type Making, sendOnce } from './sendOnce';

/** What covers the screen until its end: a second press waits for the end of the first. */
export const inTurn = oneByOne();

/** Whether any of it is being looked for, because its answer was lost. The spinner says so. */
export const isSought = new ValueSubject(false);

/** Makes what must not exist twice, while its user waits. */
export const once = <Reply, Fields extends object, Found>(making: Making<Reply, Fields, Found>) =>
  inTurn(() => sendOnce(making, isSought));

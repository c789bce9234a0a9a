import { ValueSubject } from '../live/subject';
import { oneByOne } from './oneByOne';
import { sendOnce, type UniqueRequest } from './sendOnce';

/**
 * Runs the changes that cover the screen until they end, one at a time: a second press waits for
 * the end of the first.
 */
export const runBlocking = oneByOne();

/** Whether the app is looking for something whose reply was lost. The loading overlay says so. */
export const isCheckingLostReply = new ValueSubject(false);

/** Creates something that must not exist twice, such as a copied order, while the user waits. */
export const sendOnceBlocking = <Reply, Fields extends object, Found>(
  request: UniqueRequest<Reply, Fields, Found>,
) => runBlocking(() => sendOnce(request, isCheckingLostReply));

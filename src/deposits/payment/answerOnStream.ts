import { ApiError, isUnanswered } from '@/core/http/apiError';
import { onFrames } from '@/core/live/onFrames';
import { Ws } from '@/core/live/socket';
import type { StreamPayloads } from '@/core/records/frames';
import type { Disposables } from './Disposables';

export const ANSWER_WAIT_MS = 30_000;

export const noAnswer = new ApiError('unanswered', {
  message: 'The payment system does not answer. Your card was not charged',
});

/**
 * Sends a request whose answer comes on the stream, even when the reply is lost. A value that
 * `send` resolves with counts as the answer, too. Once the stage has ended, only such a value is
 * waited for.
 */
export const answerOnStream = <Name extends 'deposit_request' | 'add_payment_account_request'>(
  stage: Disposables,
  stream: Name,
  requestId: string,
  send: () => Promise<StreamPayloads[Name] | void>,
) =>
  new Promise<StreamPayloads[Name]>((resolve, reject) => {
    const take = (answer: StreamPayloads[Name]) => {
      if ((answer.request_id ?? requestId) === requestId) resolve(answer);
    };
    stage.add(onFrames(stream, take));
    stage.after(ANSWER_WAIT_MS, () => reject(noAnswer));
    send().then(
      (reply) => reply && resolve(reply),
      (failure: Error) => {
        const mayCome = isUnanswered(failure) && Ws.isOpened;
        if (!mayCome && !stage.isDisposed) reject(failure);
      },
    );
  });

import { ApiError, connectionError, timeoutError } from '../http/apiError';
import { whyNotLoaded } from './whyNotLoaded';

test.each<[string, unknown, RegExp]>([
  ['a lost connection', connectionError, /internet connection/],
  ['a silent server', timeoutError, /internet connection/],
  ['a page that broke', new TypeError('x'), /on our side/],
  ['a server error', new ApiError('unanswered'), /on our side/],
  [
    'a server error with words of its own',
    new ApiError('unanswered', { message: 'Bad gateway' }),
    /on our side/,
  ],
  ['an ended session', new ApiError('sessionOver'), /sign in again/],
  [
    'a refusal',
    new ApiError('refused', { message: 'This order was not found.' }),
    /^This order was not found\.$/,
  ],
])('%s', (_case, failure, text) => expect(whyNotLoaded(failure)).toMatch(text));

import { connectionError, markRefusal, timeoutError, unauthorized } from '../http/apiError';
import { whyNotLoaded } from './whyNotLoaded';

test.each<[string, unknown, RegExp]>([
  ['a lost connection', connectionError, /internet connection/],
  ['a silent server', timeoutError, /internet connection/],
  ['a page that broke', new TypeError('x'), /internet connection/],
  ['a server error', {}, /on our side/],
  ['a server error with words of its own', { message: 'Bad gateway' }, /on our side/],
  ['an ended session', unauthorized, /sign in again/],
  [
    'a refusal',
    markRefusal({ message: 'This order was not found.' }),
    /^This order was not found\.$/,
  ],
])('%s', (_case, failure, text) => expect(whyNotLoaded(failure)).toMatch(text));

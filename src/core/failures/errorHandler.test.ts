import { openMessenger } from '@/platform/messenger/messenger';
import { showAlert } from '@/platform/screen/alert';
import { ApiError, connectionError, type ErrorRecord } from '../http/apiError';
import { push } from '../tracking/analytics';
import { ErrorHandler, handleError } from './errorHandler';
import { flashes } from './flash';
import { showFailure } from './showFailure';

jest.mock('@/platform/screen/alert');
jest.mock('@/platform/messenger/messenger');
jest.mock('../tracking/analytics', () => ({ push: jest.fn(async () => undefined) }));

const shown: string[] = [];
flashes.subscribe(({ text }) => shown.push(text));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  shown.length = 0;
});

const refusal = (fields: ErrorRecord) => new ApiError('refused', fields);
const somethingWrong = ['Something went wrong...'];

it.each<[string, unknown, string[]]>([
  ['nothing', undefined, []],
  ['a refusal that was shown already', new ApiError('suspended', { message: 'No' }), []],
  ['a session that is over', new ApiError('sessionOver', { message: 'No' }), []],
  ['an empty record', new ApiError('unanswered'), somethingWrong],
  ['a fault of the program', new TypeError('x is undefined'), somethingWrong],
  ['a lost connection', connectionError, ['Connection error. Check your internet connection']],
  ['a message', refusal({ message: 'No', description: 'Longer', code: 'no' }), ['No']],
  ['a description', refusal({ message: '', description: 'Longer', code: 'no' }), ['Longer']],
  ['a code alone', refusal({ code: 'no' }), ['no']],
  ['a status alone', refusal({ status: 502 }), ['502']],
  ['an error alone', refusal({ error: 'Server error' }), ['Server error']],
  [
    'errors of fields, in their order',
    refusal({
      message: 'Invalid',
      error_map: {
        title: [{ message: 'Too long' }, { message: 'No links' }],
        pages: { message: 'At least 1', code: 'min' },
      },
    }),
    ['Too long', 'No links', 'At least 1'],
  ],
  [
    'a general error beside those of fields',
    refusal({ error_map: { message: 'Closed', code: 'closed', title: [{ message: 'Too long' }] } }),
    ['Closed'],
  ],
  [
    'a field that is called message',
    refusal({ error_map: { message: [{ message: 'Empty' }] } }),
    ['Empty'],
  ],
  [
    'errors of fields that are plain texts',
    refusal({
      error_map: { title: ['Too long'], pages: 'At least 1' } as ErrorRecord['error_map'],
    }),
    ['Too long', 'At least 1'],
  ],
  ['no errors of fields', refusal({ error_map: {}, message: 'Invalid' }), ['Invalid']],
])('shows for %s', async (_name, failure, texts) => {
  handleError(failure);
  await jest.advanceTimersByTimeAsync(999);
  expect(shown).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(shown).toEqual(texts);
});

it('keeps no button busy under the question to sign in again', async () => {
  await expect(showFailure(new ApiError('sessionOver'))).resolves.toBeUndefined();
});

it('counts failed sign-ins, and shows them even when that fails', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(push).mockRejectedValueOnce(new Error('offline'));
  handleError(refusal({ message: 'Wrong password', code: 'INCORRECT_PASSWORD_IF_EMAIL_EXIST' }));
  handleError(refusal({ error_map: { invalid_credentials: [{ message: 'Not you' }] } }));
  await jest.advanceTimersByTimeAsync(1000);
  expect(jest.mocked(push).mock.calls).toEqual([
    ['auth_error_email', { order_error_type: 'Wrong password' }],
    ['auth_error_password', { order_error_type: 'Not you' }],
  ]);
  expect(shown.sort()).toEqual(['Not you', 'Wrong password']);
});

it('offers a suspended user the help center', () => {
  ErrorHandler.showSuspendAlert();
  // A second refusal while the alert is open shows no second alert.
  ErrorHandler.showSuspendAlert();
  expect(showAlert).toHaveBeenCalledTimes(1);
  const [help, close] = jest.mocked(showAlert).mock.calls[0]?.[2] ?? [];
  expect(close).toMatchObject({ text: 'Got It' });
  close?.onPress?.();
  ErrorHandler.showSuspendAlert();
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(help).toMatchObject({ text: 'Help Center', style: 'cancel' });
  help?.onPress?.();
  expect(openMessenger).toHaveBeenCalled();
});

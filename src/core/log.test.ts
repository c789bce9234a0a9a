import { reportFault } from '@/platform/measuring/monitoring';
import { handleError } from './failures/errorHandler';
import { ApiError, connectionError } from './http/apiError';

jest.mock('@/platform/measuring/monitoring');

const coded = (code: string, message: string) => Object.assign(new Error(message), { code });

it.each<[string, unknown, boolean]>([
  ['a fault of the program', new TypeError('x is not a function'), true],
  ['a lost connection', connectionError, false],
  ['a refusal', new ApiError('refused', { message: 'No' }), false],
  ['an SDK without its set-up', coded('10', 'DEVELOPER_ERROR'), true],
  [
    'an SDK without a network',
    coded('messaging/unknown', 'IOException: SERVICE_NOT_AVAILABLE'),
    false,
  ],
  ['remote values that did not come', coded('remoteConfig/failure', '[…] not completed'), false],
  ['a closed sheet', coded('ERR_REQUEST_CANCELED', 'The user closed it'), false],
])('monitoring hears of faults alone: %s', (_what, failure, isReported) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(reportFault).mockClear();
  handleError(failure);
  expect(reportFault).toHaveBeenCalledTimes(isReported ? 1 : 0);
});

import { reportFault } from '@/platform/measuring/monitoring';
import { handleError } from './failures/errorHandler';
import { ApiError, connectionError } from './http/apiError';

jest.mock('@/platform/measuring/monitoring');

it.each<[string, unknown, boolean]>([
  ['a fault of the program', new TypeError('x is not a function'), true],
  ['a lost connection', connectionError, false],
  ['a refusal', new ApiError('refused', { message: 'No' }), false],
  ['a service of the phone', Object.assign(new Error('No network'), { code: 'E_FETCH' }), false],
])('monitoring hears of faults of the program alone: %s', (_what, failure, isReported) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(reportFault).mockClear();
  handleError(failure);
  expect(reportFault).toHaveBeenCalledTimes(isReported ? 1 : 0);
});

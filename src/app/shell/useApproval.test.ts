import { Auth } from '@/core/auth';
import { connectionError } from '@/core/http/apiError';
import type { User } from '@/core/records/user';
import { showAlert } from '@/platform/screen/alert';
import { mountHook } from '../../../scripts/mountHook';
import { useApproval } from './useApproval';

jest.mock('@/platform/screen/alert');

const user: User = { id: 1, role: 'applicant', email: '', state: 'active' };

test('an approval is told once, however often it is found, and taken over when the line is back', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(Auth, 'currentUserValue', 'get').mockReturnValue(user);
  jest
    .spyOn(Auth, 'getUser')
    .mockRejectedValueOnce(connectionError)
    .mockResolvedValue({ ...user, role: 'writer' });
  const setRole = jest.fn();
  const shell = await mountHook(() => useApproval(setRole));
  jest.useFakeTimers();
  shell.current.tell();
  shell.current.tell();
  expect(showAlert).toHaveBeenCalledTimes(1);

  jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
  await jest.advanceTimersByTimeAsync(5000);
  expect(setRole.mock.calls).toEqual([['writer']]);
  shell.unmount();
});

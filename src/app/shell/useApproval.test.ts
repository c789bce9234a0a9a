import { Auth } from '@/core/auth';
import type { User } from '@/core/records/user';
import { showAlert } from '@/platform/screen/alert';
import { mountHook } from '../../../scripts/mountHook';
import { useApproval } from './useApproval';

jest.mock('@/platform/screen/alert');

const user: User = { id: 1, role: 'applicant', email: '', state: 'active' };

test('an approval that is found again and again is told once, and again when it failed', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(Auth, 'currentUserValue', 'get').mockReturnValue(user);
  jest.spyOn(Auth, 'getUser').mockRejectedValue({});
  const shell = await mountHook(() => useApproval(() => undefined));
  jest.useFakeTimers();
  shell.current.tell();
  shell.current.tell();
  expect(showAlert).toHaveBeenCalledTimes(1);

  await jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
  shell.current.tell();
  expect(showAlert).toHaveBeenCalledTimes(2);
  shell.unmount();
});

import type * as AuthModule from '@/core/auth';
import { signInNeeded } from '@/core/auth/session';
import { showAlert } from '@/platform/screen/alert';
import { testBackend } from '../../scripts/testBackend';
import type * as SignOutModule from './signOutBy';

jest.mock('@/core/navigation');
jest.mock('@/platform/screen/alert');

const backend = testBackend();

test('who presses again after a lost answer is signed out, and told that it is not certain', async () => {
  const { Auth } = require('@/core/auth') as typeof AuthModule;
  const { signOutBy } = require('./signOutBy') as typeof SignOutModule;
  const { email, password } = backend.accounts.customer;
  await Auth.login({ email, password });
  Auth.setCurrentUserValue(await Auth.getUser());
  const asked = jest.fn();
  signInNeeded.subscribe(asked);

  backend.faults.add({ path: '/auth/sessions/', times: 1, drop: 'before' });
  await expect(signOutBy(Auth.logOutAllSession)).rejects.toMatchObject({ kind: 'unanswered' });
  expect(Auth.currentUserValue).toBeTruthy();

  // As if the first request reached the server only now.
  backend.sessions.clear();
  await signOutBy(Auth.logOutAllSession);
  expect(Auth.currentUserValue).toBeNull();
  expect(asked).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import { Auth } from '@/core/auth';
import { signedOut } from '@/core/auth/session';
import { setScheme, toggleTheme, useAppTheme } from './appTheme';

const user = { id: 1, role: 'customer', email: '', state: 'active', night_mode: 'dark' } as const;

test('whoever signs in has the theme of the account at once, and may switch it', () => {
  const { result: isDark } = renderHook(useAppTheme);
  expect(isDark.current).toBe(false);
  act(() => Auth.setCurrentUserValue(user));
  expect(isDark.current).toBe(true);
  act(toggleTheme);
  expect(isDark.current).toBe(false);
  // Neither another change of the account nor the scheme already applied undoes the user's switch.
  act(() => Auth.update({ balance: 5 }));
  act(() => setScheme('dark'));
  expect(isDark.current).toBe(false);
  act(() => setScheme('light'));
  act(() => setScheme('dark'));
  expect(isDark.current).toBe(true);
  act(() => signedOut.next());
  expect(isDark.current).toBe(false);
});

/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
import { Auth } from '@/core/auth';
import { useAppTheme } from './useAppTheme';

test('what the server says follows what was stored, and undoes no switch by hand', () => {
  const { result } = renderHook(useAppTheme);
  // The start of the app keeps hold of the first one.
  const { changeScheme } = result.current;
  const isDark = () => result.current.isThemeDark;
  expect(isDark()).toBe(false);
  act(() => changeScheme('dark'));
  expect(isDark()).toBe(true);
  act(() => changeScheme('light'));
  expect(isDark()).toBe(false);
  act(() => result.current.toggleTheme());
  act(() => changeScheme('light'));
  expect(isDark()).toBe(true);
});

test('whoever signs in has the theme of the account at once, and may switch it', () => {
  const { result } = renderHook(useAppTheme);
  const user = { id: 1, role: 'customer', email: '', state: 'active', night_mode: 'dark' } as const;
  act(() => Auth.setCurrentUserValue(user));
  expect(result.current.isThemeDark).toBe(true);
  act(() => result.current.toggleTheme());
  act(() => Auth.update({ balance: 5 }));
  expect(result.current.isThemeDark).toBe(false);
});

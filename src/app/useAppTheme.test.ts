/** @jest-environment jsdom */
import { act, renderHook } from '@testing-library/react';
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

/** @jest-environment jsdom */
import { DefaultTheme, ThemeProvider } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { showFlash } from '@/core/failures/flash';
import { beginTry, showFailure } from '@/core/failures/showFailure';
import { ApiError } from '@/core/http/apiError';
import { navigationRef } from '@/core/navigation';
import { FlashHost } from './FlashHost';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};
// No animation runs in jsdom, so the messages stay hidden, as they are before they fade in.
const texts = () =>
  screen.queryAllByRole('alert', { hidden: true }).map((message) => message.textContent);

const show = () =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeProvider value={DefaultTheme}>
        <FlashHost />
      </ThemeProvider>
    </SafeAreaProvider>,
  );
beforeEach(() => jest.useFakeTimers());

it('keeps every message until it could be read or is pressed', async () => {
  show();
  const fields = [
    'Title is too long',
    'Add a subject',
    'Add a level',
    'Add a deadline',
    'No links',
  ];
  act(() => [...fields, 'No links'].forEach((text) => showFlash(text, 'danger')));
  expect(texts()).toEqual(fields.slice(0, 4));

  fireEvent.click(screen.getByText('Add a subject'));
  await waitFor(() => expect(texts()).toEqual(fields.filter((text) => text !== 'Add a subject')));
  act(() => jest.advanceTimersByTime(3900));
  expect(texts()).toHaveLength(4);
  act(() => showFlash('No links', 'danger'));
  act(() => jest.advanceTimersByTime(3900));
  await waitFor(() => expect(texts()).toEqual(['No links']));
  act(() => jest.advanceTimersByTime(4100));
  await waitFor(() => expect(texts()).toEqual([]));
});

it('a new try takes away what went wrong in the last one', async () => {
  show();
  act(() => {
    void showFailure(new ApiError('refused', { message: 'The password is incorrect.' }));
    showFlash('Your picture was not saved', 'danger');
  });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(texts()).toHaveLength(2);
  act(beginTry);
  await waitFor(() => expect(texts()).toEqual(['Your picture was not saved']));
});

it('an error that was seen stays behind with its page, a new one goes along', async () => {
  let key = 'form';
  let moved = () => {};
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockImplementation(() => ({ key, name: key }));
  jest.spyOn(navigationRef, 'addListener').mockImplementation((_event, heard) => {
    moved = heard as typeof moved;
    return () => {};
  });
  show();
  act(() => showFlash('Add a topic', 'danger'));
  act(() => jest.advanceTimersByTime(2000));
  act(() => showFlash('The order is gone', 'danger'));
  act(moved);
  expect(texts()).toHaveLength(2);
  key = 'orders';
  act(moved);
  await waitFor(() => expect(texts()).toEqual(['The order is gone']));
});

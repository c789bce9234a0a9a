/** @jest-environment jsdom */
import { DefaultTheme, ThemeProvider } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { showFlash } from '@/core/failures/flash';
import { FlashHost } from './FlashHost';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};
// Here no animation runs, so the messages stay as invisible as before their entrance.
const texts = () => screen.queryAllByRole('alert', { hidden: true }).map((message) => message.textContent);

it('keeps every message until it could be read or is pressed', async () => {
  jest.useFakeTimers();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeProvider value={DefaultTheme}>
        <FlashHost />
      </ThemeProvider>
    </SafeAreaProvider>,
  );
  const fields = ['Title is too long', 'Add a subject', 'Add a level', 'Add a deadline', 'No links'];
  act(() => [...fields, 'No links'].forEach((text) => showFlash(text, 'danger')));
  expect(texts()).toEqual(fields.slice(0, 4));

  fireEvent.click(screen.getByText('Add a subject'));
  await waitFor(() => expect(texts()).toEqual(fields.filter((text) => text !== 'Add a subject')));
  act(() => jest.advanceTimersByTime(3900));
  expect(texts()).toHaveLength(4);
  act(() => jest.advanceTimersByTime(4100));
  await waitFor(() => expect(texts()).toEqual([]));
});

/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Storage } from '@/core/storage';
import { sendEvent } from '@/core/tracking/sendEvent';
import FilesInstructions from './FilesInstructions';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useTheme: () => ({ dark: false }),
  useNavigation: () => ({ goBack: mockGoBack, isFocused: () => true }),
}));
jest.mock('@/core/tracking/sendEvent', () => ({ sendEvent: jest.fn() }));

const events = () => jest.mocked(sendEvent).mock.calls.map(([name]) => name);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await Storage.clear();
});

it('plays both scenes and closes itself', async () => {
  const { unmount } = render(<FilesInstructions />);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(mockGoBack).not.toHaveBeenCalled();
  screen.getByLabelText(/Swipe a file/);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  unmount();
  expect(events()).toEqual(['start', 'end', 'close'].map((name) => `files_animation_${name}`));
  expect(await Storage.getData('filesInstruction')).toBe('true');
});

it('closes at once when it is asked to', async () => {
  const { unmount } = render(<FilesInstructions />);
  await act(async () => void fireEvent.click(screen.getByLabelText('Close')));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  unmount();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(events()).toEqual(['start', 'close', 'close'].map((name) => `files_animation_${name}`));
});

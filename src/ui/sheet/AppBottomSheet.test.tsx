/** @jest-environment jsdom */
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';
import { TopLayer } from '@/platform/screen/topLayer';
import { useCardPage } from '../navigation/cardPages';
import { AppBottomSheet, type SheetHandle } from './AppBottomSheet';
import { SheetHost } from './SheetHost';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0 }),
}));
jest.mock('@/platform/screen/topLayer', () => ({
  TopLayer: jest.fn(({ children }) => children),
}));

test('a sheet still opens after its screen was left and entered again', async () => {
  const sheet = createRef<SheetHandle>();
  const left: (() => void)[] = [];
  const addListener = (_event: string, listener: () => void) => {
    left.push(listener);
    return () => {};
  };
  render(
    <>
      <NavigationContext.Provider value={{ addListener } as never}>
        <AppBottomSheet bottomSheetRef={sheet} snap={300}>
          <Text>Sort by</Text>
        </AppBottomSheet>
      </NavigationContext.Provider>
      <SheetHost />
    </>,
  );
  act(() => left.forEach((leave) => leave()));
  act(() => sheet.current?.present());
  expect(await screen.findByText('Sort by')).toBeTruthy();
  expect(TopLayer).not.toHaveBeenCalled();
});

test('a sheet of a page that iOS presents as a card rises above it', async () => {
  const sheet = createRef<SheetHandle>();
  function Card() {
    useCardPage(true);
    return (
      <AppBottomSheet bottomSheetRef={sheet} snap={300}>
        <Text>Hire the writer</Text>
      </AppBottomSheet>
    );
  }
  render(
    <>
      <Card />
      <SheetHost />
    </>,
  );
  act(() => sheet.current?.present());
  await screen.findByText('Hire the writer');
  expect(TopLayer).toHaveBeenCalled();
});

test('content that breaks leaves the page behind it alone', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const sheet = createRef<SheetHandle>();
  function Broken(): never {
    throw new Error('The record has no options');
  }
  render(
    <>
      <Text>Balance</Text>
      <AppBottomSheet bottomSheetRef={sheet} snap={300}>
        <Broken />
      </AppBottomSheet>
      <SheetHost />
    </>,
  );
  act(() => sheet.current?.present());
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeTruthy();
  expect(screen.getByText('Balance')).toBeTruthy();
});

import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Modal, Platform } from 'react-native';
import { looseTexts, textsScaledTwice } from './looseTexts';

const NOWHERE = 'http://127.0.0.1:9/api';

test('every widget draws', async () => {
  // The libraries' stand-ins for tests complain about each other.
  for (const kind of ['log', 'warn', 'error'] as const)
    jest.spyOn(console, kind).mockImplementation();
  process.env.EXPO_PUBLIC_API_URL = NOWHERE;
  const { boards } = await import('../gallery/pages');
  const { SheetHost } = await import('@/ui/sheet/SheetHost');
  const pages = Object.values(boards).flatMap((board) => Object.values(board));
  expect(pages.length).toBeGreaterThan(0);
  for (const Page of pages) {
    render(
      <NavigationContainer>
        <Page />
        <SheetHost />
      </NavigationContainer>,
    );
    expect(looseTexts()).toEqual([]);
    expect(textsScaledTwice()).toEqual([]);
    // An iPhone takes no touches any more if one `Modal` closes while another one opens.
    if (Platform.OS === 'ios') expect(screen.UNSAFE_queryAllByType(Modal)).toEqual([]);
    screen.unmount();
  }
});

/** @jest-environment jsdom */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { navigate, navigationRef } from '@/core/navigation';
import { RouteStack } from './RouteStack';

const Home = () => <Text>Home</Text>;
const Page = () => <Text>Page</Text>;

function BrokenTitle(): never {
  throw new Error('The record has no title');
}

test('a header that breaks leaves a way back to the page before it', () => {
  jest.spyOn(console, 'error').mockImplementation();
  // jsdom has no `ResizeObserver`.
  globalThis.ResizeObserver = jest.fn(() => ({
    observe: () => {},
    unobserve: () => {},
    disconnect: () => {},
  }));
  const routes = {
    Welcome: { component: Home },
    App: { component: Page, options: () => ({ headerTitle: () => <BrokenTitle /> }) },
  };
  render(
    <NavigationContainer ref={navigationRef}>
      <RouteStack routes={routes} />
    </NavigationContainer>,
  );
  for (let time = 0; time < 2; time++) {
    act(() => navigate('App'));
    expect(screen.queryByText('Home')).toBeNull();
    fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
    expect(screen.getByText('Home')).toBeTruthy();
  }
});

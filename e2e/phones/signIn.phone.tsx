import { readdirSync } from 'node:fs';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { type Backend, startBackend } from '../../backend';
import { looseTexts } from './looseTexts';

let backend: Backend;

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  backend = await startBackend();
  process.env.EXPO_PUBLIC_API_URL = `${backend.origin}/api`;
});
afterAll(async () => {
  const { Ws } = await import('@/core/live/socket');
  Ws.close();
  await backend.close();
});

/**
 * Presses without a position, as a screen reader does. So quick presses of two buttons do not count
 * as a double tap.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) =>
  fireEvent.press(element, { nativeEvent: {} });

/** What the phone draws first, from the app's own entry. */
async function rootComponent() {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  await import('@/app');
  return register.mock.lastCall?.[1]() as ComponentType;
}

/** Faults that the app has logged and survived. */
async function loggedFaults() {
  const { isFault } = await import('@/core/log');
  return jest.mocked(console.log).mock.calls.flat().filter(isFault);
}

test('without the key of any outside service, a visitor signs in and stands in the shell', async () => {
  const App = await rootComponent();
  render(<App />);
  press(await screen.findByText('Sign in/up with email'));
  press(await screen.findByText('Login'));

  const submit = await screen.findByRole('button', { name: 'Sign In' });
  expect(looseTexts()).toEqual([]);
  const { email, password } = backend.accounts.customer;
  fireEvent.changeText(screen.getByLabelText('Email'), email);
  fireEvent.changeText(screen.getByLabelText('Password'), password);
  press(submit);

  // The counters of the tabs, and the last thing that start-up does.
  await screen.findAllByText(/^[1-9]$/);
  const { Storage } = await import('@/core/storage');
  await waitFor(async () => expect(await Storage.getData('first_open')).toBe('true'));
  expect(looseTexts()).toEqual([]);
  expect(await loggedFaults()).toEqual([]);
});

test('the code of every screen loads', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const names = files.filter((name) => /^[^.]+\.tsx$/.test(name));
  expect(names.length).toBeGreaterThan(0);
  for (const name of names) jest.requireActual(`@/${name.replace('.tsx', '')}`);
});

/** @jest-environment jsdom */
import { DefaultTheme, ThemeProvider } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { EmptyList } from './EmptyList';
import { emptyPicture } from './emptyPicture';
import * as Pictures from './emptyPictures';

const show = (props: ComponentProps<typeof EmptyList>) =>
  render(
    <ThemeProvider value={DefaultTheme}>
      <EmptyList {...props} />
    </ThemeProvider>,
  );

test.each([
  ['orders', 'in progress', Pictures.EmptyOpenOrdersLight, Pictures.EmptyOpenOrdersDark],
  ['files', undefined, Pictures.EmptyOpenOrdersLight, Pictures.EmptyOpenOrdersDark],
  [undefined, undefined, Pictures.EmptyOpenOrdersLight, Pictures.EmptyOpenOrdersDark],
  [
    'transactions',
    'payment-accounts',
    Pictures.EmptyTransactionsLight,
    Pictures.EmptyTransactionsDark,
  ],
  ['writers', 'my', Pictures.EmptySearchLight, Pictures.EmptyFavouriteWritersDark],
  ['writers', 'all', undefined, undefined],
])('the picture of %s, %s', (type, status, light, dark) => {
  expect(emptyPicture(type, status, false)?.type).toBe(light);
  expect(emptyPicture(type, status, true)?.type).toBe(dark);
});

test('a picture never depends on the fills of another one, which may be hidden', () => {
  const pictures = [<Pictures.EmptyDraftsLight key={1} />, <Pictures.EmptyDraftsLight key={2} />];
  const { container } = render(<>{pictures}</>);
  const ids = [...container.querySelectorAll('[id]')].map(({ id }) => id);
  expect(ids.length).toBeGreaterThan(1);
  expect(new Set(ids).size).toBe(ids.length);
});

test('the title names the status; an empty search says so instead', () => {
  const { unmount } = show({
    type: 'orders',
    status: 'active',
    text1: 'ORDERS.NO_ORDERS_PARAMS',
    text2: 'ORDERS.CLOSED_MSG',
  });
  expect(screen.getByText('No orders active found')).toBeTruthy();
  expect(screen.getByText(/^Place new order/)).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
  unmount();

  show({ type: 'search', text1: 'ORDERS.NO_ORDERS_PARAMS', resZero: true });
  expect(screen.getByText('No results found')).toBeTruthy();
  expect(screen.queryByText(/^No orders/)).toBeNull();
});

test('the add button works, also without an action', () => {
  const add = jest.fn();
  const { unmount } = show({
    addButton: true,
    buttonText: 'TRANSACTION.ADD_NEW',
    addButtonAction: add,
  });
  fireEvent.click(screen.getByRole('button', { name: 'Add new' }));
  expect(add).toHaveBeenCalledTimes(1);
  unmount();

  show({ addButton: true, buttonText: 'TRANSACTION.ADD_NEW' });
  fireEvent.click(screen.getByRole('button', { name: 'Add new' }));
});

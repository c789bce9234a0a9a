/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import { SingleValueFilter } from './SingleValueFilter';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));

const done: unknown[] = [];
const rows = { 'ORDERS.ALL': 'all', 'ORDERS.OPEN': 'open', 'ORDERS.DECLINED': 'declined' };

function open(inForce: string) {
  done.length = 0;
  render(
    <SingleValueFilter
      values={{ parameter: 'filter', rows }}
      inForce={inForce}
      apply={(result) => done.push(result)}
      close={() => done.push('close')}
    />,
  );
}

const marked = () =>
  screen.queryAllByRole('radio', { checked: true }).map((row) => row.textContent);
const tap = (name: string) => fireEvent.click(screen.getByText(name));

test('a value is applied as the list knows it, and saved only when wanted', () => {
  open('all');
  expect(marked()).toEqual(['All orders']);
  tap('Open orders');
  tap('Declined orders');
  expect(marked()).toEqual(['Declined orders']);
  fireEvent.click(screen.getByRole('switch', { name: 'Save as default', checked: true }));
  tap('Apply');
  expect(done).toEqual([{ filter: 'declined', isFilter: true, saveDefault: false }, 'close']);
});

test('a saved value that is not offered any more leaves nothing to apply', () => {
  open('gone');
  expect(marked()).toEqual([]);
  tap('Apply');
  expect(done).toEqual(['close']);
});

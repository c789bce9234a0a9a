/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { SlidingSearch } from './SlidingSearch';

jest.mock('@react-navigation/native', () => ({ useTheme: () => ({ dark: false }) }));

const SLIDE_MS = 600;
const heard = jest.fn();
const cleared = jest.fn();
const moved = jest.fn();

function List(props: Partial<ComponentProps<typeof SlidingSearch>>) {
  const [header, setHeader] = useState<ReactNode>(null);
  const [shown, setShown] = useState(false);
  const [navigation] = useState({
    setOptions: (options: { headerRight: () => ReactNode }) => setHeader(options.headerRight()),
  });
  return (
    <>
      {header}
      <SlidingSearch
        navigation={navigation}
        searchDisplay={shown}
        onPressSearch={() => setShown(!shown)}
        onChangeText={heard}
        cleareInput={cleared}
        moveDown={moved}
        {...props}
      />
    </>
  );
}

const slideEnds = () => act(() => new Promise((resolve) => setTimeout(resolve, SLIDE_MS)));
const field = () => screen.getByPlaceholderText<HTMLInputElement>('Search');

beforeEach(() => jest.clearAllMocks());

test('the header button opens the field for typing, and closing it empties the search', async () => {
  render(<List />);
  expect(field().tabIndex).toBe(-1);
  fireEvent.click(screen.getByRole('button', { name: 'Search' }));
  expect(field().tabIndex).toBe(0);
  expect(moved).toHaveBeenLastCalledWith(true);
  await slideEnds();
  expect(document.activeElement).toBe(field());

  fireEvent.change(field(), { target: { value: ' Crème! ' } });
  expect(heard).toHaveBeenLastCalledWith('creme', 'Crème!');

  cleared.mockClear();
  fireEvent.click(screen.getByRole('button', { name: 'Close search' }));
  expect(cleared).toHaveBeenCalledWith('');
  expect(field().value).toBe('');
  await slideEnds();
  expect(document.activeElement).not.toBe(field());
  expect(moved).toHaveBeenLastCalledWith(false);
});

test('a field that is always there takes no focus by itself', async () => {
  render(<List searchDisplay noAnimation withoutIcon />);
  await slideEnds();
  expect(moved.mock.calls).toEqual([[true]]);
  expect(document.activeElement).toBe(document.body);
  expect(screen.queryByRole('button')).toBeNull();
});

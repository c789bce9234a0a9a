/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import MultiSelectModal from './MultiSelectModal';
import type { SelectOption } from './selectField';

const heard: unknown[] = [];
const mockNavigation = { setOptions: jest.fn(), goBack: () => heard.push('back') };
let mockParams: object;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),

  useTheme: () => ({ dark: false }),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ params: mockParams }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));

// The list draws only rows that have space, and jsdom lays out nothing.
jest
  .spyOn(Element.prototype, 'getBoundingClientRect')
  .mockReturnValue({ width: 400, height: 50 } as DOMRect);

const options = ['Art', 'Law', 'Maths'].map((title, index) => ({ title, value: index + 1 }));

function open(multi: boolean, value: SelectOption['value'][]) {
  heard.length = 0;
  const select = { key: 'services', title: 'Services', multi, options };
  const onSelectChange = (...result: unknown[]) => heard.push(result);
  mockParams = { select, value, onSelectChange };
  render(<MultiSelectModal />);
  return select;
}
/** Rows further down are drawn a little later. */
const tap = async (name: string) => fireEvent.click(await screen.findByRole('checkbox', { name }));
const apply = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Apply' });
const marked = () =>
  screen.getAllByRole('checkbox', { checked: true }).map((each) => each.textContent);

test('of a single choice one row is marked or none', async () => {
  open(false, [2]);
  expect(marked()).toEqual(['Law']);
  await tap('Maths');
  expect(marked()).toEqual(['Maths']);
  await tap('Maths');
  expect(screen.queryByRole('checkbox', { checked: true })).toBeNull();
  fireEvent.click(apply());
  expect(heard).toEqual([]);
});

test('several choices are handed back in the order of the list, after going back', async () => {
  const select = open(true, [3]);
  await tap('Law');
  await tap('Art');
  fireEvent.click(apply());
  expect(heard).toEqual(['back', [select, [1, 2, 3]]]);
});

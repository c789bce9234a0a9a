/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import type { Routes } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import ReasonSelectScreen from './ReasonSelectScreen';

const heard: unknown[] = [];
const mockNavigation = { setOptions: jest.fn(), goBack: () => heard.push('back') };
const mockNavigate = (...opened: unknown[]) => heard.push(opened);
let mockParams: object;
jest.mock('@react-navigation/native', () => ({
  useTheme: () => ({ dark: false }),
  useNavigation: () => mockNavigation,
  useRoute: () => ({ params: mockParams }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@/core/navigation', () => ({
  navigate: (...opened: unknown[]) => mockNavigate(...opened),
}));

const options = [
  { value: 0, title: 'Nothing' },
  { value: 7, title: 'Too late', text: 'The deadline has passed', code: 'late' },
  { value: 8, title: 'Too dear' },
];
const select = { multi: false as const, title: 'Select reason', options, value: '' };
const onSelectChange = (...answer: unknown[]) => heard.push(answer);

function open(params: Partial<Routes['ReasonSelect']>) {
  heard.length = 0;
  mockParams = { select, value: '', type: 'reasonSelect', onSelectChange, ...params };
  render(<ReasonSelectScreen />);
}
const button = (name = 'Apply') => screen.getByRole<HTMLButtonElement>('button', { name });
const isOff = () => button().getAttribute('aria-disabled') === 'true' || button().disabled;
const marked = () =>
  screen.queryAllByRole('radio', { checked: true }).map((each) => each.textContent);
const tap = (name: RegExp) => fireEvent.click(screen.getByRole('radio', { name }));

test('one reason is marked or none, and only a real one can be applied', () => {
  open({ value: 7 });
  expect(marked()).toEqual(['Too lateThe deadline has passed']);
  expect(isOff()).toBe(false);
  tap(/late/);
  expect([marked(), isOff()]).toEqual([[], true]);
  tap(/Nothing/);
  expect([marked(), isOff()]).toEqual([['Nothing'], true]);
  tap(/dear/);
  expect(marked()).toEqual(['Too dear']);
  fireEvent.click(button());
  expect(heard).toEqual(['back', [select, 8]]);
});

test('a number is not its text', () => {
  open({ value: '7' });
  expect([marked(), isOff()]).toEqual([[], true]);
});

test('a reason to end a contract is passed to the next screen with all its fields', () => {
  const order = { id: 5 } as Order;
  open({ type: 'contract', order, percent: 40 });
  tap(/late/);
  fireEvent.click(button('End contract'));
  const reason = { ...options[1], selected: true };
  expect(heard).toEqual([
    ['EndContractCancelScreen', { order, type: 'contract', percent: 40, reason }],
  ]);
});

test('without options nothing can be applied', () => {
  open({ select: { ...select, options: undefined } });
  expect(screen.queryAllByRole('radio')).toEqual([]);
  expect(isOff()).toBe(true);
});

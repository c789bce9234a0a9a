import type { Routes } from '@/core/navigation';
import { until } from '../../../../backend/server/until';
import { mountHook } from '../../../../scripts/mountHook';
import { usePlaceBid } from './usePlaceBid';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),

  useIsFocused: () => true,
  useNavigation: () => ({}),
  useRoute: () => ({}),
}));

const order = { id: 1, price: 2500, quantity: 3, offer: 70 };
const bid = { id: 2, price: 3000, percent: 60 };
const open = (type: 'place' | 'edit' | 'confirm', own: object = order) =>
  mountHook(() => usePlaceBid({ order: own, type } as Routes['PlaceBid']));

it.each([
  ['0', false, true],
  ['24.99', false, true],
  ['25', true, false],
  ['10000', true, false],
  ['10000.01', false, false],
])('a bid of $%s can be sent: %p, is too low: %p', async (...is) => {
  const [amount, canSubmit, isTooLow] = is;
  const form = await open('place');
  form.current.setAmount(amount);
  await until(() => form.current.amount === amount);
  expect(form.current).toMatchObject({ canSubmit, isTooLow });
  form.unmount();
});

it('starts a new bid at the lowest price and an old one at its own, each with its share', async () => {
  const placed = await open('place');
  expect(placed.current).toMatchObject({ amount: '25', figures: { mine: 1750 } });
  placed.current.setAmount('30');
  await until(() => placed.current.amount === '30');
  expect(placed.current.figures).toEqual({ perPage: 1000, minePerPage: 700, mine: 2100 });
  const confirmed = await open('confirm', { ...order, bid });
  expect(confirmed.current).toMatchObject({ amount: '30', figures: { mine: 1800 } });
  placed.unmount();
  confirmed.unmount();
});

it('changes no price without a reason', async () => {
  const form = await open('edit', { ...order, bid });
  expect(form.current.canSubmit).toBe(false);
  form.current.setReason('3');
  await until(() => form.current.canSubmit);
  form.unmount();
});

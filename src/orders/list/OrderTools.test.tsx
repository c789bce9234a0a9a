/** @jest-environment jsdom */
import { render, screen } from '@testing-library/react';
import type { OrderListStatus } from '@/core/records/order';
import { OrderTools } from './OrderTools';
import type { OrderRows } from './useOrders';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('@/ui/sheet/AppBottomSheet', () => ({ AppBottomSheet: () => null }));

test.each<[OrderListStatus, string | undefined, string[]]>([
  ['opened', '-create_date', ['Sort by: Date (Descending)']],
  ['in_progress', 'deadline', ['Sort by: Early deadline']],
  ['available', 'urgency', ['Sort', 'Filter']],
  ['bidding', undefined, ['Filter']],
])('above the orders that are %s stand their buttons', (status, sort, names) => {
  const rows = { sort, query: {} } as OrderRows;
  render(<OrderTools status={status} {...rows} />);
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(names);
});

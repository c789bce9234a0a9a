/** @jest-environment jsdom */
import { render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { OptionRow, type SheetOption } from './OptionRow';

jest.mock('@react-navigation/native', () => ({ useTheme: () => ({ dark: false }) }));

const text = 'Budget';
const budget = { name: 'budget', text };
const letters = (count: number) => 'x'.repeat(count);

test.each<[Omit<ComponentProps<typeof OptionRow<SheetOption>>, 'pressed'>, string]>([
  [{ item: { text: letters(35) } }, letters(35)],
  [{ item: { text: letters(36) } }, `${letters(34)}...`],
  [{ item: { label: letters(36) } }, letters(36)],
  [{ item: { text }, type: 'single', extraBadgeValue: 'all' }, 'BudgetAll'],
  [{ item: { text }, type: 'single', extraBadgeValue: 'this_week', activity: true }, 'Budget1'],
  [{ item: { text }, type: 'multi', extraBadgeValue: [3, 5, 7] }, 'Budget3'],
  [{ item: { text }, type: 'multi', extraBadgeValue: [] }, 'Budget'],
  [{ item: { text }, extraBadgeValue: 'all' }, 'Budget'],
  [{ item: budget, budgetMin: '50', budgetMax: '100' }, 'Budget$50 - $100'],
  [{ item: budget, budgetMin: '50' }, 'Budget$50 - Max'],
  [{ item: budget, budgetMax: '200', type: 'multi', extraBadgeValue: [1] }, 'BudgetMin - $200'],
])('%j reads %s', (props, shown) => {
  render(<OptionRow {...props} pressed={() => {}} />);
  expect(screen.getByRole('radio').textContent).toBe(shown);
});

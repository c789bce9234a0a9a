/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SortAndFilterBar } from './SortAndFilterBar';

let mockRole = '';
jest.mock('@react-navigation/native', () => ({ useTheme: () => ({ dark: false }) }));
jest.mock('@/core/contexts/user', () => ({
  useUser: () => ({ isCustomer: mockRole === 'customer', isWriter: mockRole === 'writer' }),
}));

type Props = ComponentProps<typeof SortAndFilterBar>;

test.each<[string, Props, string[]]>([
  ['customer', { status: 'opened', defaultSort: '-create_date' }, ['Sort by: Date (Descending)']],
  ['writer', { status: 'in_progress', defaultSort: 'deadline' }, ['Sort by: Early deadline']],
  [
    'writer',
    { status: 'available', defaultSort: 'urgency', sortTitle: 'Urgency' },
    ['Sort', 'Filter'],
  ],
  ['writer', { status: 'bidding' }, ['Filter']],
  ['applicant', { status: 'bidding' }, ['Filter']],
  ['customer', { status: 'invite_writers', defaultSort: 'rating' }, ['Sort', 'Filter']],
  ['customer', { status: 'bidding_list', defaultSort: '-price' }, ['Sort by: Bids, highest']],
  [
    'customer',
    { status: 'bidding_invite_list', defaultSort: 'rating', sortTitle: 'Latest invites' },
    ['Sort by: Latest invites'],
  ],
])('a %s sees above the list %j: %j', (person, props, names) => {
  mockRole = person;
  render(<SortAndFilterBar {...props} />);
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(names);
});

test.each<[Partial<Props>, string]>([
  [{ availableFilterCount: 3, filterUsed: false }, 'Filter3'],
  [{ availableFilterCount: 0, filterUsed: true }, 'Filter1'],
  [{ availableFilterCount: 0, filterUsed: false }, 'Filter'],
  [{ availableFilterCount: false, filterUsed: true }, 'Filter'],
])('the filter button counts %j as %s', (props, text) => {
  mockRole = 'writer';
  const filterPressed = jest.fn();
  render(<SortAndFilterBar status="bidding" filterPressed={filterPressed} {...props} />);
  const button = screen.getByRole('button');
  expect(button.textContent).toBe(text);
  fireEvent.click(button);
  expect(filterPressed.mock.calls).toEqual([[]]);
});

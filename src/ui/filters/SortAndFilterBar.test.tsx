/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SortAndFilterBar } from './SortAndFilterBar';

jest.mock('@react-navigation/native', () => ({ useTheme: () => ({ dark: false }) }));

test.each<[Partial<ComponentProps<typeof SortAndFilterBar>>, string]>([
  [{ availableFilterCount: 3, filterUsed: false }, 'Filter3'],
  [{ availableFilterCount: 0, filterUsed: true }, 'Filter1'],
  [{ availableFilterCount: 0, filterUsed: false }, 'Filter'],
  [{ availableFilterCount: false, filterUsed: true }, 'Filter'],
])('the filter button counts %j as %s', (props, text) => {
  const filterPressed = jest.fn();
  render(<SortAndFilterBar filterPressed={filterPressed} {...props} />);
  const button = screen.getByRole('button');
  expect(button.textContent).toBe(text);
  fireEvent.click(button);
  expect(filterPressed).toHaveBeenCalledTimes(1);
});

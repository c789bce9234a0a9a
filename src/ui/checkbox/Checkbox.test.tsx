/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import { Checkbox } from './Checkbox';

jest.mock('@react-navigation/native', () => ({ useTheme: () => ({ dark: false }) }));

test('a press asks for the opposite and leaves the change to the caller', () => {
  const onToggle = jest.fn();
  const { rerender } = render(<Checkbox onToggle={onToggle} />);
  const box = screen.getByRole('checkbox', { checked: false });
  fireEvent.click(box);
  expect(onToggle).toHaveBeenLastCalledWith(true);
  expect(box.getAttribute('aria-checked')).toBe('false');

  rerender(<Checkbox isSelected onToggle={onToggle} />);
  fireEvent.click(box);
  expect(onToggle).toHaveBeenLastCalledWith(false);
});

/** @jest-environment jsdom */
import { fireEvent, render, screen } from '@testing-library/react';
import { Input } from './Input';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));

test('an amount is handed on as its mask shows it', () => {
  const changeInput = jest.fn();
  render(<Input type="money" value="12.5" changeInput={changeInput} />);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '12.567' } });
  expect(changeInput).toHaveBeenCalledWith('12.56');
});

test('the eye shows the password and hides it again', () => {
  render(<Input type="password" value="secret" />);
  const field = screen.getByLabelText('Password');
  const type = () => field.getAttribute('type');
  expect(type()).toBe('password');
  fireEvent.click(screen.getByRole('button', { name: 'Show password' }));
  expect(type()).toBe('text');
  fireEvent.click(screen.getByRole('button', { name: 'Hide password' }));
  expect(type()).toBe('password');
});

test.each([
  ['multi', {}],
  ['comment', {}],
  ['comment', { newComment: true }],
] as const)('a press on a %s field %j opens its editor', (type, props) => {
  const multiOpen = jest.fn();
  render(<Input type={type} placeholder="About me" multiOpen={multiOpen} {...props} />);
  fireEvent.click(screen.getByRole('textbox'));
  expect(multiOpen).toHaveBeenCalledTimes(1);
});

test('a comment that is written in the editor alone is one button', () => {
  const multiOpen = jest.fn();
  render(
    <Input type="comment" placeholder="Why?" multiOpenFlag newComment multiOpen={multiOpen} />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Why?' }));
  expect(multiOpen).toHaveBeenCalledTimes(1);
  expect(screen.getByRole<HTMLTextAreaElement>('textbox').readOnly).toBe(true);
});

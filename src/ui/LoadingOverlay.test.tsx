/** @jest-environment jsdom */
import { act, render, screen } from '@testing-library/react';
import { userConfirms } from './confirm';
import { LoadingOverlay } from './LoadingOverlay';

test('nothing covers a question that the work under way waits for', async () => {
  HTMLDialogElement.prototype.showModal = HTMLDialogElement.prototype.close = () => undefined;
  const ask = () => userConfirms({ title: 'Leave?', text: 'It is lost.', yes: 'Leave' });
  const overlay = () => screen.queryByRole('dialog');
  render(<LoadingOverlay quiet shown />);
  expect(overlay()).not.toBeNull();

  let answers: Promise<boolean>[] = [];
  act(() => {
    answers = [ask(), ask()];
  });
  for (const answer of answers) {
    expect(overlay()).toBeNull();
    await act(async () => {
      screen.getAllByText('Cancel')[0]?.click();
      expect(await answer).toBe(false);
    });
  }
  expect(overlay()).not.toBeNull();
});

/** @jest-environment jsdom */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Orders } from '@/core/orders';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { showAlert } from '@/platform/screen/alert';
import { ProfileHireBar } from './ProfileHireBar';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('@/platform/screen/alert', () => ({ showAlert: jest.fn() }));

function Bar({ fields }: { fields: Partial<OrderBid> }) {
  const [bid, setBid] = useState(
    () => ({ id: 7, price: 8_800, executor: { id: 2 }, ...fields }) as OrderBid,
  );
  return (
    <ProfileHireBar
      bid={bid}
      order={{ id: 3 } as Order}
      wr={bid.executor}
      change={(changes) => setBid((known) => ({ ...known, ...changes }))}
      undeclined={() => undefined}
    />
  );
}

/** The names of the buttons from left to right; those of disabled ones are in brackets. */
const buttons = () =>
  screen
    .getAllByRole<HTMLButtonElement>('button')
    .map((each) => [each, each.getAttribute('aria-label') ?? each.textContent] as const)
    .map(([each, name]) => (each.disabled ? `(${name})` : name))
    .join(' | ');

const chat_info = { id: 5, unread_messages: 2 };

test.each<[string, Partial<OrderBid>, string]>([
  ['an open bid', { status: 'OPENED', chat_info }, 'Shortlist | Hire by $88.00 | Chat, 2 unread'],
  ['a bid without a chat', { status: 'OPENED' }, 'Shortlist | Hire by $88.00 | (Chat)'],
  [
    'a bid that its writer took back',
    { status: 'CANCELED', canceled_status: 'BID_CANCELED', chat_info },
    '(Shortlist) | (Hire by $88.00) | Chat, 2 unread',
  ],
  [
    'a bid that the customer declined',
    { status: 'DECLINED', canceled_status: 'BID_DECLINED', chat_info },
    'Shortlist | Undo decline | Chat, 2 unread',
  ],
  ['an open invitation', { is_invitation: true, state: 'OPENED' }, 'Cancel invite | (Chat)'],
  [
    'a withdrawn one',
    { is_invitation: true, state: 'UNINVITED', chat_info },
    '(Cancel invite) | Chat, 2 unread',
  ],
])('%s', (_, fields, bar) => {
  render(<Bar fields={fields} />);
  expect(buttons()).toBe(bar);
});

test('an unconfirmed bid is not hired: its writer can be asked once to confirm it', async () => {
  const notify = jest.spyOn(Orders, 'notifyWriter').mockResolvedValue(undefined);
  const alerts = jest.mocked(showAlert).mock.calls;
  render(<Bar fields={{ status: 'OPENED', confirmed: false }} />);
  const hire = () => {
    fireEvent.click(screen.getByRole('button', { name: 'Hire by $88.00' }));
    return alerts.at(-1)?.[2] ?? [];
  };
  const [, ask] = hire();
  expect(ask?.text).toBe('Notify the writer');
  await act(async () => ask?.onPress?.());
  expect(notify).toHaveBeenCalledWith(7);
  expect(hire().map(({ text }) => text)).toEqual(['Got It']);
});

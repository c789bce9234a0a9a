/** @jest-environment jsdom */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Auth } from '@/core/auth';
import { UserAuthProvider } from '@/core/contexts/user';
import { appEvents } from '@/core/live/appEvents';
import { Orders } from '@/core/orders';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import type { User } from '@/core/records/user';
import type { Writer } from '@/core/records/writer';
import { showAlert } from '@/platform/screen/alert';
import type { WriterCardProps } from './useWriterCard';
import { WriterCard } from './WriterCard';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@growthbook/growthbook-react', () => ({
  ...jest.requireActual('@growthbook/growthbook-react'),
  useFeatureIsOn: () => false,
}));
jest.mock('@/platform/screen/alert', () => ({ showAlert: jest.fn() }));

const writer = {
  id: 2,
  nickname: 'Ada',
  avatar: null,
  is_online: true,
  actions: { can_add_to_favourite: true },
} as Writer;
const order = { id: 3 } as Order;
const bid: OrderBid = {
  id: 7,
  executor: writer,
  price: 8_800,
  status: 'OPENED',
  confirmed: true,
  chat_info: { id: 5 },
};
const invitation = { price: undefined, is_invitation: true, state: 'OPENED' } as const;

const card = (props: Partial<WriterCardProps>) => (
  <UserAuthProvider>
    <WriterCard writer={writer} order={order} {...props} />
  </UserAuthProvider>
);
const withBid = (fields: Partial<OrderBid> = {}) =>
  card({ fromBidding: true, showUnblock: true, bid: { ...bid, ...fields } });
const inList = (fields: Partial<Writer>, props: Partial<WriterCardProps> = {}) =>
  card({ fromList: true, writer: { ...writer, ...fields }, ...props });

/** The names of the buttons from top to bottom; those of disabled ones are in brackets. */
const buttons = () =>
  screen
    .queryAllByRole<HTMLButtonElement>('button')
    .map((each) => [each, each.getAttribute('aria-label') ?? each.textContent] as const)
    .map(([each, name]) => (each.disabled ? `(${name})` : name))
    .join(' | ');

// This browser loads no pictures by itself.
globalThis.Image = class {
  onload?: () => void;
  set src(_address: string) {
    queueMicrotask(() => this.onload?.());
  }
} as unknown as typeof Image;

beforeEach(() => Auth.setCurrentUserValue({ id: 1, role: 'customer' } as User));

test.each([
  ['an open bid', withBid(), 'Decline bid | Shortlist | Hire by $88.00 | Chat'],
  [
    'a bid that the customer declined',
    withBid({ status: 'DECLINED', cancel_status: 'BID_DECLINED' }),
    'Shortlist | Undo decline | Chat',
  ],
  [
    'a bid that its writer took back',
    withBid({ status: 'CANCELED', cancel_status: 'BID_CANCELED' }),
    '(Shortlist) | (Hire by $88.00) | Chat',
  ],
  ['an open invitation', withBid(invitation), 'Cancel invite | Chat'],
  ['one without a chat', withBid({ ...invitation, chat_info: null }), 'Cancel invite | (Chat)'],
  ['a declined one', withBid({ ...invitation, state: 'DECLINED', status: 'DECLINED' }), 'Chat'],
  ['a writer of the directory', inList({}), 'Hire Writer | Favorite'],
  ['an invited one', inList({ invited: true }), 'Favorite'],
  ['one invited from the list', inList({}, { invitedInList: true }), 'Favorite'],
  ['a blocked one', inList({ is_blocked: true }), 'Favorite'],
  [
    'one in the list of the blocked',
    inList({ is_blocked: true }, { showUnblock: true }),
    'Unblock | Favorite',
  ],
  ['a place in the rating', inList({}, { type: 'position' }), ''],
  ['the head of a profile', card({ writerScreen: true }), ''],
])('%s', (_, drawn, names) => {
  render(drawn);
  expect(buttons()).toBe(names);
});

test('a bid is hired as soon as the host knows that its writer has confirmed it', () => {
  const { rerender } = render(withBid({ confirmed: false }));
  const hire = () => fireEvent.click(screen.getByRole('button', { name: 'Hire by $88.00' }));
  hire();
  expect(jest.mocked(showAlert).mock.lastCall?.[0]).toBe('Notify writer');
  const preview = jest.spyOn(Orders, 'getApproveData').mockReturnValue(new Promise(() => {}));
  rerender(withBid({ confirmed: true }));
  hire();
  expect(preview).toHaveBeenCalledWith(7);
});

test('an answer that comes late leaves the bid alone that now stands in the row', async () => {
  let reply = (_: { shortlisted: boolean }) => {};
  jest
    .spyOn(Orders, 'shortlistWriter')
    .mockReturnValue(new Promise((resolve) => (reply = resolve)));
  const { rerender } = render(withBid());
  const shortlist = () => screen.getByRole('button', { name: 'Shortlist' });
  fireEvent.click(shortlist());
  rerender(withBid({ id: 8 }));
  await act(async () => reply({ shortlisted: true }));
  expect(shortlist().getAttribute('aria-pressed')).toBe('false');
});

test('a mark that is set elsewhere shows, until the host has read another one', () => {
  const { rerender } = render(inList({ is_favourite: false }));
  const isFavourite = () =>
    screen.getByRole('button', { name: 'Favorite' }).getAttribute('aria-pressed');
  act(() => appEvents.emit('writers:MARKED', 2, { is_favourite: true }));
  expect(isFavourite()).toBe('true');
  rerender(inList({ is_favourite: true }));
  rerender(inList({ is_favourite: false }));
  expect(isFavourite()).toBe('false');
});

test('a card that is used again for another writer shows the face of that one', async () => {
  const { rerender } = render(inList({ avatar: 'a/ada.png' }));
  const face = () => [...document.querySelectorAll('img')].at(-1)?.src;
  await waitFor(() => expect(face()).toContain('ada.png'));
  rerender(inList({ id: 3, avatar: 'a/bo.png' }));
  await waitFor(() => expect(face()).toContain('bo.png'));
});

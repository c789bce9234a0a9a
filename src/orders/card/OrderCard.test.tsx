/** @jest-environment jsdom */
import { act, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { Auth } from '@/core/auth';
import { Constants } from '@/core/constants';
import { UserAuthProvider } from '@/core/contexts/user';
import type { Directory } from '@/core/records/directory';
import type { OrderListItem } from '@/core/records/order';
import type { User, UserRole } from '@/core/records/user';
import { checkTimeOrder } from './cardTime';
import { OrderCard } from './OrderCard';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useTheme: () => ({ dark: false }),
}));

const inHours = (hours: number) => dayjs().add(hours, 'hour').add(1, 'minute').toISOString();

const order: OrderListItem = {
  id: 7,
  topic: 'Heat waves',
  status: 'BIDDING',
  read: true,
  deadline: inHours(72),
  language: 5,
  product: 4,
  level: 1,
  service: 1,
  price: 6440,
  bids_count: 1,
};
const bid = { id: 1, status: 'OPENED', confirmed: true, writer_read: true } as const;

beforeAll(() => {
  jest.spyOn(Auth, 'getSleekplanToken').mockResolvedValue({ token: '' });
  Constants.constants = {
    languages: [{ value: 5, title: 'German' }],
    types: [
      { value: 4, title: 'Essay' },
      { value: 5, title: 'x'.repeat(25) },
      { value: 6, title: 'y'.repeat(26) },
    ],
  } as Directory;
});

type Props = ComponentProps<typeof OrderCard>;

function show(role: UserRole, fields: Partial<OrderListItem>, props: Omit<Props, 'order'>) {
  Auth.setCurrentUserValue({ id: 1, role } as User);
  const card = <OrderCard order={{ ...order, ...fields }} {...props} />;
  render(<UserAuthProvider>{card}</UserAuthProvider>);
}

test.each<[string, UserRole, Partial<OrderListItem>, Omit<Props, 'order'>, string[]]>([
  ['its bids', 'customer', {}, { status: 'opened' }, ['Heat waves', 'Essay', 'Bidding', '1 bid']],
  ['several bids', 'customer', { bids_count: 3 }, { status: 'opened' }, ['3 bids']],
  ['no bids yet', 'customer', { bids_count: 0 }, { status: 'opened' }, ['Shortlisting...']],
  ['an estimate', 'customer', { status: 'DRAFT' }, { status: 'draft' }, ['Draft', '~ $64.40']],
  ['no topic', 'customer', { status: 'DRAFT', topic: null }, {}, ['(no topic)']],
  ['a whole topic', 'customer', { topic: 'a'.repeat(46) }, {}, ['a'.repeat(46)]],
  ['a cut topic', 'customer', { topic: 'a'.repeat(47) }, {}, [`${'a'.repeat(45)}...`]],
  ['a whole type', 'customer', { product: 5 }, {}, ['x'.repeat(25)]],
  ['a cut type', 'customer', { product: 6 }, {}, [`${'y'.repeat(25)}...`]],
  [
    'an offer',
    'writer',
    { score: 1, invited: true },
    { status: 'available' },
    ['1 active bids', 'Available', 'Invited', 'Hot', '$64.40'],
  ],
  [
    'their share',
    'writer',
    { bid: { ...bid, price: 750, percent: 10 } },
    { status: 'bidding' },
    ['Open', '$7.50 (10%)'],
  ],
  [
    'the contract',
    'writer',
    { status: 'IN_PROGRESS', contract: { total: 123_450 }, bid: { ...bid, percent: 70 } },
    { status: 'in_progress' },
    ['In Progress', '$1,234.50 (70%)'],
  ],
  ['spam', 'writer', { marked_as_spam: true }, { status: 'available' }, ['Spam']],
  ['what was paid', 'customer', { paid: 0 }, { type: 'profile' }, ['Paid: -']],
])('a card shows %s', (_what, role, fields, props, texts) => {
  show(role, fields, props);
  const shown = (text: string) =>
    screen.queryByLabelText(text) ?? screen.getByRole('button').textContent?.includes(text);
  expect(texts.filter((text) => !shown(text))).toEqual([]);
});

test.each<[string, Partial<OrderListItem>, Omit<Props, 'order'>, string[]]>([
  [
    'an archived one',
    { archived: true, locked: true, is_private: true },
    {},
    ['Locked', 'Private'],
  ],
  ['cleared spam', { marked_as_spam: true, is_spam_admin_unmark: true }, {}, ['Spam']],
  ['one that is gone', { is_list_hidden: true }, {}, ['Bidding', 'in 3 days']],
  ['a public profile', {}, { type: 'profile' }, ['Essay', 'bid', '$64.40']],
])('a card hides what does not belong to %s', (_what, fields, props, texts) => {
  show('customer', fields, props);
  const card = screen.getByRole('button');
  for (const text of texts) {
    expect(card.textContent).not.toContain(text);
    expect(screen.queryByLabelText(text)).toBeNull();
  }
});

it('tells how long there is left for as long as it is open', () => {
  jest.useFakeTimers();
  show('customer', { deadline: inHours(5) }, { status: 'opened' });
  const card = screen.getByRole('button');
  expect(card.textContent).toContain('in 5 hours');
  act(() => jest.advanceTimersByTime(3 * 3_600_000));
  expect(card.textContent).toContain('in 2 hours');
  jest.useRealTimers();
});

test.each<[number, OrderListItem['status'], string]>([
  [0.5, 'BIDDING', 'second'],
  [2, 'BIDDING', 'warning'],
  [23, 'DRAFT', 'warning'],
  [24, 'IN_PROGRESS', 'second'],
  [-0.1, 'IN_PROGRESS', 'danger'],
  [-0.1, 'COMPLETED', 'second'],
])('a deadline in %d hours of an order in %s is %s', (hours, status, tone) => {
  expect(checkTimeOrder({ ...order, status, deadline: inHours(hours) })).toBe(tone);
});

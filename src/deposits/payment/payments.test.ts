import { setTimeout as wait } from 'node:timers/promises';
import type { Auth as AuthType } from '@/core/auth';
import type * as SessionModule from '@/core/auth/session';
import type * as BillingModule from '@/core/billing';
import type { Ws as WsType } from '@/core/live/socket';
import type { SavedCard } from '@/core/records/billing';
import { until } from '../../../backend/server/until';
import { testBackend } from '../../../scripts/testBackend';
import type { DepositEnd } from '../params';
import type { Payment } from './Payment';

jest.setTimeout(20_000);

const backend = testBackend();
let Auth: typeof AuthType;
let Ws: typeof WsType;
let signedOut: typeof SessionModule.signedOut;
const mockLinks = new Set<(link: string) => void>();
const mockEvents: string[] = [];
const mockTold: string[] = [];

jest.mock('@/platform/web/links', () => ({
  openInBrowser: async () => {},
  onLink: (listener: (link: string) => void) => {
    mockLinks.add(listener);
    return () => mockLinks.delete(listener);
  },
}));

jest.mock('@/platform/screen/alert', () => ({
  showAlert: (title: string) => void mockTold.push(title),
}));

jest.mock('@/core/tracking/sendEvent', () => ({
  sendEvent: (name: string, { deposit_state: state }: { deposit_state?: string }) =>
    void mockEvents.push(state ? `${name} ${state}` : name),
}));

beforeAll(() => {
  ({ Auth } = require('@/core/auth'));
  ({ Ws } = require('@/core/live/socket'));
  ({ signedOut } = require('@/core/auth/session'));
  require('../depositNews').followDeposits();
});

// Requests that the server never answered fail when it closes, and log that.
afterAll(() => wait(50));

const ends: DepositEnd[] = [];
let payment: Payment;

beforeEach(async () => {
  backend.reset();
  ends.length = 0;
  mockEvents.length = 0;
  mockTold.length = 0;
  const { email, password, id } = backend.accounts.customer;
  await Auth.login({ email, password });
  Auth.setCurrentUserValue((await Auth.getUser()) ?? null);
  Ws.start();
  await until(() => backend.stream.connections(id) === 1);
  // The timers of payments run on fake time; requests to the local server take real time.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'performance'] });
});
afterEach(() => {
  payment.end();
  jest.useRealTimers();
  signedOut.next();
});

const state = () => ends.at(-1)?.data?.state;
const posted = () =>
  backend.requests.filter(({ method, path }) => method === 'POST' && /deposit\/$/.test(path));

const isGivenUp = () => backend.state.deposits[0]?.transaction.state === 'error';

/** Advances the fake time until `isSo` returns true. Resolves with the seconds that have passed. */
async function secondsUntil(isSo: () => boolean) {
  let seconds = 0;
  for (; !isSo(); seconds += 0.5) {
    if (seconds > 60) throw new Error(`Waited in vain for ${isSo}`);
    jest.advanceTimersByTime(500);
    await wait(15);
  }
  return seconds;
}

const options = {
  aim: {},
  amount: '25',
  dark: false,
  showEnd: (end: DepositEnd) => void ends.push(end),
};

function applePay(card: string) {
  const { ApplePayPayment } = require('../gateways/ApplePayPayment');
  return new ApplePayPayment({ signature: card }, options) as Payment;
}

/** What the user does on a page of the gateway. */
const answer = (step: 'pay' | 'sign', session: string | null, body: string) =>
  fetch(`${backend.origin}/billing/${step}/${session}`, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body,
  });

function tokenPayment() {
  const { McbTokenPayment } = require('../gateways/McbTokenPayment');
  const data = { amount: 25, deposit_method: 'mcb_token', request_id: 'a-2' };
  return new McbTokenPayment(data, options);
}

/** Types a new card into the page of "mcb_token", which then comes to its end. */
async function payOnPage(card: string) {
  const token = tokenPayment();
  payment = token;
  void token.payWithNewCard();
  await secondsUntil(() => payment.state.value.shows === 'page');
  const { page } = payment.state.value;
  const address = page && 'uri' in page ? page.uri : '';
  await answer('pay', new URL(address).searchParams.get('session'), `number=${card}`);
  payment.pageStarts('https://gateway.example/done.html');
}

function savedCard(id: number) {
  const { SolidPayment } = require('../gateways/SolidPayment');
  const { solidRules } = require('../gateways/solidRules');
  const solid = new SolidPayment(solidRules.card, options);
  const request = { amount: 25, deposit_method: 'solid', request_id: 'a-1' };
  solid.start = () => void solid.pay(request, { billing_id: `card-${id}` });
  return solid as Payment;
}

it.each([
  ['a wallet that pays', () => applePay('4242'), 'success', 5.5],
  ['a wallet that is declined', () => applePay('0002'), 'error', 0.5],
  ['a wallet whose bank takes its time', () => applePay('0077'), 'pending', 5.5],
  ['a wallet without an answer', () => applePay('0119'), 'pending', 5.5 + 14],
  ['a saved card that pays', () => savedCard(9101), 'success', 5 + 2],
  ['a saved card that is declined', () => savedCard(9103), 'error', 0],
])('%s ends in time', async (_name, create, end, seconds) => {
  payment = create();
  payment.start();
  const took = await secondsUntil(() => ends.length > 0);
  expect(state()).toBe(end);
  expect(Math.abs(took - seconds)).toBeLessThan(3);
  expect(ends[0]?.data?.amount).toBe(2500);
});

it('signs a saved card again when a check asks for it, and ends its page once', async () => {
  payment = savedCard(9105);
  payment.start();
  await secondsUntil(() => payment.state.value.shows === 'page');
  const { page } = payment.state.value;
  const address = page && 'uri' in page ? page.uri : '';
  expect(address).toContain('/solid-resign-local.html?mode=light&merchant=quorvel');

  // The page's own address never ends it. Later addresses are reported twice by some phones.
  payment.pageStarts(address);
  expect(payment.state.value.shows).toBe('page');
  await answer('sign', new URL(address).searchParams.get('intent'), 'answer=yes');
  payment.pageStarts('https://bank.example/return?status=approved');
  payment.pageStarts('https://bank.example/return?status=approved');
  await secondsUntil(() => ends.length > 0);
  expect(state()).toBe('success');
  expect(backend.requests.filter(({ path }) => path.endsWith('/done/'))).toHaveLength(1);
});

it.each([
  [
    'a wallet',
    async () => (payment = applePay('4242')).start(),
    ['add_payment_info', 'customer_deposit Success'],
  ],
  ['a card on a page', () => payOnPage('4242'), ['add_payment_info', 'customer_deposit Success']],
  ['a saved card', async () => (payment = savedCard(9101)).start(), []],
])('counts %s as analytics want it', async (_name, pay, events) => {
  await pay();
  const isReported = () => backend.requests.some(({ path }) => path.endsWith('/done/'));
  await secondsUntil(() => ends.length > 0 && isReported());
  expect(state()).toBe('success');
  expect(mockEvents).toEqual(events);
});

it('shows at once that a wallet was declined, and counts it when the server says so', async () => {
  payment = applePay('3220');
  payment.start();
  await secondsUntil(() => payment.state.value.shows === 'page');
  payment.pageStarts('https://bank.example/return?status=declined');
  expect(state()).toBe('error');
  expect(mockEvents).toEqual(['add_payment_info']);
  await secondsUntil(() => mockEvents.length > 1);
  expect(mockEvents).toEqual(['add_payment_info', 'customer_deposit Fail']);
});

it('tells analytics the true end of a wallet payment, also after its screen has closed', async () => {
  payment = applePay('0077');
  payment.start();
  await secondsUntil(() => ends.length > 0);
  payment.end();
  expect(mockEvents).toEqual(['add_payment_info']);
  await secondsUntil(() => mockEvents.length > 1);
  expect(mockEvents).toEqual(['add_payment_info', 'customer_deposit Success']);
});

it('cancels a deposit whose screen closes before the page opens', async () => {
  const answer = backend.faults.hold({ method: 'POST', path: /deposit\/$/ });
  const token = tokenPayment();
  payment = token;
  void token.payWithNewCard();
  await secondsUntil(() => posted().length > 0);
  payment.end();
  answer();
  await secondsUntil(isGivenUp);
});

it('cancels a deposit whose screen closes on the page of the bank', async () => {
  await payOnPage('3220');
  await secondsUntil(() => 'html' in (payment.state.value.page ?? {}));
  payment.end();
  await secondsUntil(isGivenUp);
});

it('tells the server that a page was paid, even if the user leaves at once', async () => {
  await payOnPage('4242');
  payment.end();
  const reports = () => backend.requests.filter(({ path }) => /\/(done|cancel)\/$/.test(path));
  await secondsUntil(() => reports().length > 0);
  expect(reports().map(({ path }) => path)).toEqual([expect.stringContaining('/done/')]);
});

it.each([
  ['is found among the transactions', false, 'Your payment has come in'],
  [
    'has to be looked for by the user if the transactions cannot be read',
    true,
    'Your payment is not confirmed',
  ],
])('a charge whose answer is lost %s', async (_name, isOffline, news) => {
  Ws.close();
  backend.faults.add({ method: 'POST', path: /deposit\/$/, times: 1, drop: 'middle' });
  payment = savedCard(9101);
  payment.start();
  await secondsUntil(() => posted().length > 0);
  if (isOffline) backend.faults.add({ path: /transactions/, drop: 'before' });
  await secondsUntil(() => mockTold.length > 0);
  expect(mockTold).toEqual([news]);
  expect(state()).toBe(isOffline ? undefined : 'success');
  expect(posted()).toHaveLength(1);
});

it.each([
  ['a new card', (token: ReturnType<typeof tokenPayment>) => token.payWithNewCard()],
  [
    'a saved card',
    (token: ReturnType<typeof tokenPayment>) => token.pay({ billing_id: 'card-9111' }),
  ],
])('%s gets to its page though only the stream brings the answer', async (_name, pay) => {
  backend.faults.add({ method: 'POST', path: /deposit\/$/, times: 1, drop: 'middle' });
  const token = tokenPayment();
  payment = token;
  void pay(token);
  await secondsUntil(() => payment.state.value.shows === 'page' || ends.length > 0);
  expect(ends).toEqual([]);
  expect(posted()).toHaveLength(1);
  payment.end();
  await secondsUntil(isGivenUp);
});

it.each([
  ['cancels its own deposit, whose page cannot open any more', 'middle', true],
  ['does not cancel what another phone pays a little later', 'before', false],
] as const)('the search after a lost answer %s', async (_what, drop, isOwn) => {
  Ws.close();
  backend.faults.add({ method: 'POST', path: /deposit\/$/, times: 1, drop });
  const token = tokenPayment();
  payment = token;
  void token.pay({ billing_id: 'card-9111' } as SavedCard);
  await secondsUntil(() => posted().length > 0);
  if (!isOwn) {
    jest.advanceTimersByTime(6000);
    const { Billing } = require('@/core/billing') as typeof BillingModule;
    await Billing.postDepositPayment({
      amount: 25,
      deposit_method: 'mcb_token',
      request_id: 'b-1',
    });
  }
  await secondsUntil(() => isGivenUp() || ends.length > 0);
  expect([isGivenUp(), state()]).toEqual([isOwn, isOwn ? undefined : 'pending']);
});

describe('the link of Google Pay', () => {
  const link = (token: object) =>
    `quorvel://billing?${encodeURI(JSON.stringify({ paymentMethodData: { tokenizationData: { token: JSON.stringify(token) } } }))}`;
  const paid = link({ signature: 'a+b/4242==', signedMessage: '{"x":"100%"}' });

  beforeEach(() => {
    const { GooglePayPayment } = require('../gateways/GooglePayPayment');
    payment = new GooglePayPayment(options);
    payment.start();
  });
  const open = (url: string) => [...mockLinks].forEach((listener) => listener(url));

  it('is taken once', async () => {
    open('https://evil.example/?quorvel://billing?{}');
    open('quorvel://order/12');
    open(paid);
    open(paid);
    await secondsUntil(() => ends.length > 0);
    expect(posted().map(({ body }) => body)).toEqual([
      expect.objectContaining({ signature: 'a+b/4242==', amount: 2500 }),
    ]);
  });

  it.each(['quorvel://billing?{', link({ signature: 5 }), 'quorvel://?gpay-error'])(
    'pays nothing when it holds no token: %s',
    async (url) => {
      open(url);
      open(paid);
      await wait(50);
      expect(posted()).toEqual([]);
    },
  );
});

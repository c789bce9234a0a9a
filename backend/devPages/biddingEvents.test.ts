import { type Backend, startBackend } from '..';
import { moneyOf } from '../money/moneyOf';
import { accountById } from '../server/world';
import { biddingEvents } from './biddingEvents';

let backend: Backend;

beforeAll(async () => {
  backend = await startBackend();
});
beforeEach(() => backend.reset());
afterAll(() => backend.close());

/** The records of which each event changes at least one, as a text to compare. */
const records = () => {
  const { orders, bids, invites } = backend.state;
  return JSON.stringify([orders, bids, invites]);
};

it.each(Object.entries(biddingEvents))(
  'lets "%s" happen to the seeded records, and no money appears or vanishes',
  (_name, { role = 'customer', happen }) => {
    const account = accountById(backend, backend.accounts[role].id);
    if (!account) throw new Error(`No ${role}`);
    const [money, before] = [moneyOf(backend), records()];
    happen(backend, account);
    expect(records()).not.toBe(before);
    expect(moneyOf(backend)).toBe(money);
  },
);

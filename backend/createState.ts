import { seedAccounts } from './accounts/seedAccounts';
import { seedApplications, seedPapers } from './application/seedApplications';
import { directory } from './directory/seedDirectory';
import { featureFlags, remoteConfig } from './directory/switches';
import { payoutPapers } from './money/seedMoney';
import { seedBids } from './orders/seedBids';
import { seedOrders } from './orders/seedOrders';
import type { State } from './server/state';
import { Tickets } from './server/tickets';
import { seedAllReviews, seedWriters } from './writers/seedWriters';

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
const FIRST_NEW_ID = 500_001;

/** The records that every start begins with. */
export function createState(): State {
  let lastId = FIRST_NEW_ID;
  return {
    accounts: [...Object.values(seedAccounts()), ...seedWriters()],
    directory: structuredClone(directory),
    orders: seedOrders(),
    bids: seedBids(),
    reviews: seedAllReviews(),
    applications: seedApplications(),
    deposits: [],
    uploads: [...seedPapers(), ...payoutPapers()],
    viewTemplates: [],
    remoteConfig: structuredClone(remoteConfig),
    featureFlags: { ...featureFlags },
    sentCodes: new Map(),
    announcedCards: new Map(),
    emailLinks: new Tickets(3 * DAY_MS),
    passwordLinks: new Tickets(DAY_MS),
    checks: new Tickets(15 * MINUTE_MS),
    challenges: new Tickets(10 * MINUTE_MS),
    newId: () => lastId++,
  };
}

import { seedIdeas } from './accounts/feedbackBoard';
import { seedAccounts, seedCustomers } from './accounts/seedAccounts';
import { seedChatRates } from './accounts/seedReviews';
import { seedApplications, seedDocuments } from './application/seedApplications';
import { ACTIVE, isClosed, openChat } from './chats/chats';
import { seedChats, seedComments } from './chats/seedChats';
import { directory } from './directory/seedDirectory';
import { featureFlags, remoteConfig } from './directory/switches';
import { FILE_LINKS_LAST_MS } from './files/uploads';
import { payoutDocuments, seedTransactions } from './money/seedMoney';
import { seedNotifications } from './notifications/seedNotifications';
import { manyOrders } from './orders/seed/manyOrders';
import { seedBids, seedInvites } from './orders/seed/seedBids';
import { seedOrderFiles } from './orders/seed/seedFiles';
import { seedMarks } from './orders/seed/seedMarks';
import { seedOrders } from './orders/seed/seedOrders';
import { seedPromocodes } from './orders/seed/seedPromocodes';
import { WRITER_ID } from './records/people';
import type { State } from './server/state';
import { Tickets } from './server/tickets';
import { seedAllReviews, seedWriters } from './writers/seedWriters';

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
const FIRST_NEW_ID = 500_001;

export interface Amounts {
  /** The number of additional open orders of the seeded customer. */
  orders?: number;
  /** The number of additional messages in the customer's chat with the writer. */
  messages?: number;
}

/** The records that every start begins with. */
export function createState(more: Amounts = {}): State {
  let lastId = FIRST_NEW_ID;
  const orders = [...seedOrders(), ...manyOrders(more.orders ?? 0)];
  const accounts = [...Object.values(seedAccounts()), ...seedCustomers(), ...seedWriters()];
  for (const account of accounts) {
    account.transactions = seedTransactions(account.user.id, orders);
  }
  const state: State = {
    accounts,
    directory: structuredClone(directory),
    orders,
    bids: seedBids(orders),
    invites: seedInvites(),
    marks: seedMarks(orders),
    comments: seedComments(),
    chats: seedChats(more.messages),
    chatRates: seedChatRates(WRITER_ID),
    promocodes: seedPromocodes(),
    reviews: seedAllReviews(orders),
    notifications: seedNotifications(),
    applications: seedApplications(),
    ideas: seedIdeas(),
    deposits: [],
    uploads: [...seedDocuments(), ...payoutDocuments(), ...seedOrderFiles(orders)],
    fileLinksLastMs: FILE_LINKS_LAST_MS,
    viewTemplates: [],
    remoteConfig: structuredClone(remoteConfig),
    featureFlags: { ...featureFlags },
    guestOrders: new Map(),
    sentCodes: new Map(),
    announcedCards: new Map(),
    emailLinks: new Tickets(3 * DAY_MS),
    passwordLinks: new Tickets(DAY_MS),
    checks: new Tickets(15 * MINUTE_MS),
    challenges: new Tickets(10 * MINUTE_MS),
    newId: () => lastId++,
  };
  // Each open order has a chat with every writer who bid on it or was invited.
  const open = new Set(orders.flatMap(({ id, status }) => (ACTIVE.includes(status) ? id : [])));
  for (const { order_id, writerId } of [...state.bids, ...state.invites]) {
    if (open.has(order_id)) openChat({ state }, order_id, writerId);
  }
  for (const chat of state.chats) chat.isClosed = isClosed({ state }, chat);
  return state;
}

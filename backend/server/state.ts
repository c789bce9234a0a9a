import type { ConfirmedAction } from '@/core/records/account';
import type { SavedCard } from '@/core/records/billing';
import type { ServerDirectory } from '@/core/records/directory';
import type { ViewTemplate } from '@/core/records/viewTemplate';
import type { Account } from '../accounts/account';
import type { ApplicationRow } from '../application/application';
import type { Bid } from '../orders/bid';
import type { Deposit } from '../money/deposit';
import type { OrderRow } from '../orders/order';
import { seedAccounts } from '../accounts/seedAccounts';
import { seedApplications, seedPapers } from '../application/seedApplications';
import { seedBids } from '../orders/seedBids';
import { directory } from '../directory/seedDirectory';
import { payoutPapers } from '../money/seedMoney';
import { seedOrders } from '../orders/seedOrders';
import { featureFlags, remoteConfig } from '../directory/switches';
import { seedAllReviews, seedWriters } from '../writers/seedWriters';
import { Tickets } from './tickets';
import type { StoredUpload } from '../files/uploads';
import type { ReviewRow } from '../writers/writers';

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
const FIRST_NEW_ID = 500_001;

type AnnouncedCard = Pick<SavedCard, 'card'> & Partial<Pick<SavedCard, 'card_type'>>;

/** The living records. */
export interface State {
  accounts: Account[];
  directory: ServerDirectory;
  /** Newest first. */
  orders: OrderRow[];
  bids: Bid[];
  /** Newest first. */
  reviews: ReviewRow[];
  applications: ApplicationRow[];
  deposits: Deposit[];
  /** What all users handed in, newest first. */
  uploads: StoredUpload[];
  /** What all users saved of their lists. */
  viewTemplates: ViewTemplate[];
  remoteConfig: Record<string, unknown>;
  featureFlags: Record<string, unknown>;
  /** Codes that were sent and not used yet, by phone number or e-mail address. */
  sentCodes: Map<string, string>;
  /** Cards on their way through a gateway's page, by user. */
  announcedCards: Map<number, AnnouncedCard>;
  emailLinks: Tickets<{ userId: number; email: string }>;
  passwordLinks: Tickets<{ userId: number }>;
  /** Proofs that the user gave the password or an e-mailed code for one kind of change. */
  checks: Tickets<{ userId: number; action: ConfirmedAction }>;
  /** Sign-ins that wait for their second factor. */
  challenges: Tickets<{ userId: number }>;
  newId(): number;
}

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

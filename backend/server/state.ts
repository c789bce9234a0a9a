import type { ConfirmedAction } from '@/core/records/account';
import type { SavedCard } from '@/core/records/billing';
import type { ServerDirectory } from '@/core/records/directory';
import type { ViewTemplate } from '@/core/records/viewTemplate';
import type { Account } from '../records/account';
import type { ApplicationRow } from '../records/application';
import type { BidRow, InviteRow } from '../records/bid';
import type { Deposit } from '../records/deposit';
import type { Idea } from '../records/idea';
import type { OrderMark } from '../records/mark';
import type { NotificationRow } from '../records/notification';
import type { OrderRow } from '../records/order';
import type { PromocodeRow } from '../records/promocode';
import type { ReviewRow } from '../records/review';
import type { ChatRate, ChatRow, CommentRow } from '../records/talk';
import type { StoredUpload } from '../records/upload';
import type { Tickets } from './tickets';

type AnnouncedCard = Pick<SavedCard, 'card'> & Partial<Pick<SavedCard, 'card_type'>>;

/** All records of the server. */
export interface State {
  accounts: Account[];
  directory: ServerDirectory;
  /** Newest first. */
  orders: OrderRow[];
  bids: BidRow[];
  invites: InviteRow[];
  /** By user and order. */
  marks: Map<string, OrderMark>;
  comments: CommentRow[];
  chats: ChatRow[];
  chatRates: ChatRate[];
  promocodes: PromocodeRow[];
  /** Newest first. */
  reviews: ReviewRow[];
  /** Newest first. */
  notifications: NotificationRow[];
  applications: ApplicationRow[];
  /** On the feedback board. */
  ideas: Idea[];
  deposits: Deposit[];
  /** What all users handed in, newest first. */
  uploads: StoredUpload[];
  /** With 0 each link to a file has expired when it is used. */
  fileLinksLastMs: number;
  /** What all users saved of their lists. */
  viewTemplates: ViewTemplate[];
  remoteConfig: Record<string, unknown>;
  featureFlags: Record<string, unknown>;
  /** The user who signed in with an order that was prepared as a guest, by that order's id. */
  guestOrders: Map<string, number>;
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

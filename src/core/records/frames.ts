import type { WriterApplication } from './application';
import type { BadgeCounts } from './badges';
import type { BidBadges, InvitationState, OrderBid } from './bid';
import type { DepositOutcome, DepositResult, SavedCard } from './billing';
import type { ChatInfo, ChatListItem } from './chat';
import type { OrderFile } from './file';
import type { InAppNotification } from './notification';
import type { OrderListItem } from './order';
import type { User } from './user';

/** The streams of the websocket and what each carries. */
export interface StreamPayloads {
  ws: { command: 'ping' | 'pong' };
  customer_badges: Partial<BadgeCounts>;
  writer_badges: Partial<BadgeCounts>;
  chat_badges: Partial<BadgeCounts>;
  user: UserChange;
  application: WriterApplication;
  order: OrderStreamPayload;
  bid: BidStreamPayload;
  list_of_chat: LiveChat;
  chat_bid: LiveChat;
  'in-app-notifications': InAppNotification | InAppNotification[];
  'pop-up-notif': object;
  /** Cents. */
  wallet: { balance: number };
  customer_files: UploadAnswer;
  executor_files: UploadAnswer;
  files_upload: UploadAnswer;
  deposit_request: DepositResult;
  deposit_callback: DepositOutcome;
  add_payment_account_request: CardAnswer<{ form_url: string }>;
  add_payment_account_callback: CardAnswer<SavedCard>;
}

export type StreamName = keyof StreamPayloads;

/** One frame of the stream websocket, in both directions. */
export type SocketFrame<Name extends StreamName = StreamName> = {
  [Each in Name]: { stream: Each; payload: StreamPayloads[Each] };
}[Name];

/** The streams on which the server confirms uploads. */
export type UploadStream = 'customer_files' | 'executor_files' | 'files_upload';

/** What the server has changed of the signed-in user. */
type UserChange =
  | { event: 'update_probation_executor'; probation: User['probation'] }
  | { event: 'update_user_state'; state: User['state'] }
  | { event: 'update_bidding_limit_executor'; bidding_limit: User['bidding_limit'] }
  | { event: 'update_available_private_order'; available_private_order: boolean };

export interface OrderStreamPayload {
  event?: 'new' | 'canceled' | 'invite' | 'remove_from_saved' | (string & {});
  /** "available" when the order is now open for bids. */
  state?: 'available' | 'IN_PROGRESS' | (string & {});
  type?: 'order';
  /** The changed fields of the row, or all of them. */
  object?: Partial<OrderListItem> & { id: number; invite?: { state: InvitationState } };
  /** In place of `object` when the order has left the saved ones. */
  order_id?: number;
}

export interface BidStreamPayload {
  event: 'new' | 'edit' | 'bid_badge' | 'invite';
  /** Without an `order_id`, the frame belongs to no order. */
  object?: Partial<OrderBid>;
  badges?: BidBadges;
}

type LiveChat = Partial<ChatListItem> & Pick<ChatListItem, 'chat_id' | 'order_id'> & ChatInfo;

/** What became of a file that was sent to the storage. */
export interface UploadAnswer {
  /** Anything but "file_upload_success" is a failure; "upload" tells of another person's file. */
  event?: 'file_upload_success' | 'upload' | (string & {});
  error_text?: string;
  order_id?: number;
  file: OrderFile;
}

/** How the registration of a card goes on; `detail` is the reason of a refusal. */
interface CardAnswer<Data> {
  success: boolean;
  request_id?: string;
  data?: Data;
  detail?: string;
}

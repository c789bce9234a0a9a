/** Names of streams, and a few payload values that their listeners compare. */
export const SocketStream = {
  WRITER_BADGES: 'writer_badges',
  CUSTOMER_BADGES: 'customer_badges',
  CHAT_BADGES: 'chat_badges',
  APPLICATION: 'application',
  ORDER: 'order',
  BID: 'bid',
  INVITE: 'invite',
  CHAT_LIST: 'list_of_chat',
  CHAT_BID: 'chat_bid',
  POP_UP: 'pop-up-notif',
  AVAILABLE_PRIVATE_ORDER: 'update_available_private_order',
  IN_APP: 'in-app-notifications',
  USER: 'user',
  WALLET: 'wallet',
  EXECUTOR_FILES: 'executor_files',
} as const;

/** Values of a payload's `event`. */
export const SocketEvents = {
  NEW: 'new',
  CANCELED: 'canceled',
  REMOVE_FROM_SAVED: 'remove_from_saved',
  EDIT: 'edit',
  BID_BADGE: 'bid_badge',
  INVITE: 'invite',
  UPLOAD: 'upload',
  BIDDING_LIMIT: 'update_bidding_limit_executor',
  UPDATE_PROBATION: 'update_probation_executor',
  UPDATE_USER_STATE: 'update_user_state',
} as const;

/** Values of a payload's `state`. */
export const SocketState = {
  inProgress: 'IN_PROGRESS',
  AVAILABLE: 'available',
  APPROVED: 'approved',
} as const;

export const ChatTypes = {
  BID: 'BID',
  INVITEEXECUTOR: 'INVITEEXECUTOR',
  ORDER: 'ORDER',
  APPLICATION: 'APPLICATION',
} as const;

/** The chats of bidders and of invited writers. */
export const BID_CHATS: readonly unknown[] = [ChatTypes.BID, ChatTypes.INVITEEXECUTOR];

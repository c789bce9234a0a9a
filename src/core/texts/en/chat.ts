export const MESSAGE_BODY = {
  HIDDEN: 'This message was hidden',
  REMOVED: 'This message was removed',
} as const;

export const MESSAGE_FOOTER = {
  REMOVED_ADM: 'Removed by admin',
  HIDDEN_ADM: 'Hidden by admin',
  DELIVERED: 'Delivered',
} as const;

export const CHAT_CHANGE = {
  SAVE: 'Save changes',
  UNDO: 'Undo',
} as const;

export const DETAILS_BUTTONS = {
  FRAUD: 'Mark as fraud',
  APPROVE: 'Approve',
  DELETE: 'Delete',
  UNDO_DELETE: 'Undo delete',
  SEND_ALERT: 'Send alert',
  CONFIRM_ALERT: 'Confirm that you want to send this alert',
} as const;

export const CHAT_BODY = {
  CHAT_BOX_EMPTY: 'Your chat box is empty',
  SEND_MESSAGE: 'Send a message',
  DRAFT: 'Draft',
  CHAT_CLOSED: 'Chat was closed on ',
  SEND_MSG: 'Send a message to start conversation',
  HISTORY: 'Chat history',
  UNREAD: 'Unread messages',
  GO_END: 'Go to the latest message',
  LAST_BID: 'Last bid: ',
  YOU: 'You: ',
} as const;

export const EMPTY_CHATS = {
  CUSTOMER: 'Place an order, and its writers can write to you here',
  WRITER: 'Bid on an order, and you can write to its customer from there',
  APPLICANT: 'Your interview will take place here',
  CLOSED: 'Chats move here when their orders are over',
} as const;

export const CHAT_FOOTER = {
  JOIN: 'Join chat',
  UNLOCK_TIP: 'Unlock the chat to send messages',
  LOCKED: 'Chat is locked',
  UNLOCK: 'Unlock chat',
} as const;

export const CHAT_DROPDOWN = {
  JOIN: 'Join chat',
  LEAVE: 'Leave chat',
  LOCK: 'Lock chat',
  UNLOCK: 'Unlock chat',
} as const;

export const CHAT_HEADER = {
  ORDER: 'Order ',
  UNLOCK: 'Unlock chat',
  CHAT: 'Chat',
} as const;

export const CHAT_GENERAL = {
  INTERVIEW: 'Interview',
  THIS_MESSAGE_HIDDEN: 'This message was hidden',
  THIS_MESSAGE_REMOVED: 'This message was removed',
  CHATS_GET_LOCK:
    'Сhat gets locked automatically after the payment is released. \nIf you’d like to reopen the chat, get in touch with the support team.',
  SEND_MESSAGE_START: 'Send a message to start conversation',
  CHAT_WAS_CLOSED: 'Chat was closed on',
  TYPE_YOUR_MESSAGE: 'Type a message...',
  CHAT_MEMBERS: 'Chat members',
  COPY_TEXT: 'Copy text',
  CANCEL: 'Cancel',
  RESEND: 'Resend',
  DELETE: 'Delete',
  ALL: 'All chats',
  NEWEST: 'Newest',
  OLDEST: 'Oldest',
} as const;

export const LIST_COMP = {
  ORDERS: 'Orders',
  APPS: 'Applications',
  SEND: 'Send',
  NO_CHATS: 'You have no chats yet',
  LOAD_MORE: 'Load more',
} as const;

export const CHAT_BUTTON = {
  LOCKED: 'Chat is locked',
  START: 'Start chat',
} as const;

export const CHAT_ICON = {
  CANCEL_REASON: 'Cancel reason: ',
  NO_REASON: 'Reason not provided',
  CHAT: 'chat',
  CHATS: 'chats',
  MESSAGE: 'new message',
  MESSAGES: 'new messages',
  LOCKED: 'Chat is locked',
  TYPE: 'Type a message...',
} as const;

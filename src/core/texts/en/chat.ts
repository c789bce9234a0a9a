export const MESSAGE_BODY = {
  HIDDEN: 'Hidden',
  REMOVED: 'Removed',
} as const;

export const MESSAGE_FOOTER = {
  REMOVED_ADM: 'Removed adm',
  HIDDEN_ADM: 'Hidden adm',
  DELIVERED: 'Delivered',
} as const;

export const CHAT_CHANGE = {
  SAVE: 'Save',
  UNDO: 'Undo',
} as const;

export const DETAILS_BUTTONS = {
  FRAUD: 'Fraud',
  APPROVE: 'Approve',
  DELETE: 'Delete',
  UNDO_DELETE: 'Undo delete',
  SEND_ALERT: 'Send alert',
  CONFIRM_ALERT: 'Confirm alert',
} as const;

export const CHAT_BODY = {
  CHAT_BOX_EMPTY: 'Your chat box is empty',
  SEND_MESSAGE: 'Send a message',
  DRAFT: 'Draft',
  CHAT_CLOSED: 'Chat closed',
  SEND_MSG: 'Send msg',
  HISTORY: 'History',
  UNREAD: 'Unread',
  GO_END: 'Go end',
  LAST_BID: 'Last bid',
  YOU: 'You',
} as const;

export const CHAT_FOOTER = {
  JOIN: 'Join',
  UNLOCK_TIP: 'Unlock tip',
  LOCKED: 'Locked',
  UNLOCK: 'Unlock',
} as const;

export const CHAT_DROPDOWN = {
  JOIN: 'Join',
  LEAVE: 'Leave',
  LOCK: 'Lock',
  UNLOCK: 'Unlock',
} as const;

export const CHAT_HEADER = {
  ORDER: 'Order ',
  UNLOCK: 'Unlock',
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
  APPS: 'Apps',
  SEND: 'Send',
  NO_CHATS: 'No chats',
  LOAD_MORE: 'Load more',
} as const;

export const CHAT_BUTTON = {
  LOCKED: 'Locked',
  START: 'Start',
} as const;

export const CHAT_ICON = {
  CANCEL_REASON: 'Cancel reason',
  NO_REASON: 'No reason',
  CHAT: 'Chat',
  CHATS: 'Chats',
  MESSAGE: 'Message',
  MESSAGES: 'Messages',
  LOCKED: 'Locked',
  TYPE: 'Type',
} as const;

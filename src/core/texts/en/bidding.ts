export const ORDER_BIDDING_ITEM = {
  REMOVE_FROM_SHORTLIST: 'Remove from shortlist',
  HIRE_WRITER: 'Hire writer',
  ADD_TO_SHORTLIST: 'Add to shortlist',
  DECLINE_BID: 'Decline bid',
  UNDO_DECLINE_BID: 'Undo decline bid',
  INVITE_SENT: 'Invite sent',
  CANCEL_INVITE: 'Cancel invite',
  CONFIRM_WANT_CANCEL: 'Confirm that you want to cancel invite',
  CANCEL: 'Cancel',
  THANK_YOU: 'Thank you!',
  YOUR_CONTRACT_STARTED: 'Your contract has successfully started.',
  GOT_IT: 'Got It',
  NOTIY_WRITER: 'Notify writer',
  NOTIY_THE_WRITER: 'Notify the writer',
  WRITERS_BID: 'Writers bid',
  BID_NOT_AVAILABLE: 'Bid not available',
  DECLINE: 'Decline',
  UNDO_DECLINE: 'Undo decline',
  HIRE_EDITOR: 'Hire editor',
  SHORTLISTED_BID: 'Shortlisted bid',
  PRICE_REFLECTS_THE_TIME: 'Price reflects the time',
  BID_IS_NOT_AVAILABLE: 'Bid is not available',
} as const;

export const ASSIGN = {
  ALL_BIDS: 'All bids',
  SHORTLISTED: 'Shortlisted',
  INVITATIONS: 'All bids',
  INVITE_WRITERS: 'Invite writers',
  CREATE_SIMILAR: 'Create similar order',
  CREATE_SIMILAR_TXT:
    'Create new order with similar parameters, change only what you need to change.',
  ORDER_RECEIVED: 'Order received!',
  OUR_EXPERTS: 'Our expert writers are now meticulously analyzing your instructions.',
  NO_INVITATIONS: 'There are no invitations to writers',
  APPLICANTS_LIST: 'Narrow down your list of applicants',
  YOU_CAN_MARK:
    'In order to have writers bid on your order, you must manually invite all writers with whom you wish to work. To begin, please click “Invite Writers”',
  SUITABLE_WRITERS:
    'Suitable writers that can handle your assignment should be placed here. This shortlist will help you filter the best options without having to continuously search through our entire writer base.',
  ORDER_CANCELED: 'Order was canceled',
  SWITCH_TO_PUBLIC: 'Switch to public order',
  SWITCH_TO_PRIVATE: 'Switch to private order',
  PRIVATE_ORDER_TITLE: 'Your Order is private',
  PRIVATE_ORDER_TEXT:
    'This order is private, and only writers you invite can view it. If you want to get a bid from all writers, switch the order to public.',
  UNDO_CANCEL: 'Undo cancel',
  NOW_EVALUATING: 'Now evaluating',
  PLEASE_WAIT: 'Please wait',
  WRITERS_RATING: 'Writers rating',
  MOST_RECENT: 'Most recent',
  LOWEST_BID: 'Lowest bid',
  HIGHEST_BID: 'Highest bid',
  INVITATIONS_TITLE: 'Invitations title',
  INVITATIONS_TEXT: 'Invitations text',
} as const;

export const CREATED = {
  NEW_ORDER: 'New order',
  NEW_ORDER_WR: 'New order wr',
  NEW_ORDER_ED: 'New order ed',
  BIDDING_PHASE: 'Bidding phase',
  BIDDING_PHASE_: 'Bidding phase',
  BIDDING_PHASE__: 'Bidding phase',
  COMPARE_BIDS_WR: 'Compare bids wr',
  COMPARE_BIDS_ED: 'Compare bids ed',
  SELECT_WRITER: 'Select writer',
  SELECT_EDITOR: 'Select editor',
  HIRE_WRITER: 'Hire writer',
  HIRE_EDITOR: 'Hire editor',
  GOT_IT: 'Got it',
  NEW_PRIVATE_ORDER: 'New private order',
  PRIVATE_BIDDING_PHASE: 'Private bidding phase',
  PRIVATE_BIDDING_PHASE_: 'Private bidding phase',
  BROWSE_WRITER: 'Browse writer',
  SEND_INVITES: 'Send invites',
  CHOOSE_HIRE: 'Choose hire',
  GET_STARTED: 'Get started',
  INVITE_FAVORITES: 'Invite favorites',
} as const;

export const SWITCH_TO_PUBLIC = {
  TITLE: 'Title',
  TEXT: 'Text',
  TEXT_: 'Text',
  BTN_CANCEL: 'Btn cancel',
  BTN_CONFIRM: 'Btn confirm',
} as const;

export const CANCEL_INVITE = {
  TITLE: 'Title',
  TEXT: 'Text',
  TEXT_: 'Text',
  BTN_CANCEL: 'Btn cancel',
  BTN_CONFIRM: 'Btn confirm',
} as const;

export const DECLINE_BID = {
  CONFIRM: 'Confirm',
  BLOCK: 'Block',
} as const;

export const HIRE_WRITER = {
  HIRE: 'Hire',
  ASSIGN_TO_ORDER: 'You’re about to assign {{writer_nick}} to the order with contract total:',
  PAYMENT: 'Payment',
  BID_UNAVAILABLE: 'Bid unavailable',
  NOTIFY_WRITER: 'Notify writer',
  NOTIFICATION_SENT: 'Notification sent',
  NOTIFY_BUTTON: 'Notify button',
  DEPOSIT: 'Deposit',
  INSUFFICIENT_FUNDS: 'Insufficient funds',
  ACCOUNT_BALANCE: 'Account balance',
} as const;

export const BIDDING_MODALS = {
  GET_STARTED: 'Get started',
  GOT_IT: 'Okay, Got it',
  ORDER_CREATED: 'Great! Your order has been created!',
  HERE_ARE_YOU: 'Now that your order has been placed, you will enter the Bidding phase',
  RECEIVE_BIDS: 'Receive bids',
  COMPARE_PRICE: 'and compare prices',
  BROWSE_WRITERS: 'Browse writers',
  REVIEW_THEIR_RATINGS: 'and review their ratings & expertise',
  HIRE_WRITER: 'Hire a writer',
  YOUR_ORDER: 'for your order',
  PRIVATE_ORDER_CREATED: 'Private Order Created!',
  INVITE_WRITER: 'Invite writers',
  BID_ON_YOUR_ORDER: 'to bid on your order. (invite at-least 10)',
  THOSE_WHO_ACCEPTED: 'from those who accepted your invite',
} as const;

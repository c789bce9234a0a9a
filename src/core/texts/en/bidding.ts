export const ORDER_BIDDING_ITEM = {
  REMOVE_FROM_SHORTLIST: 'Remove from shortlist',
  HIRE_WRITER: 'Hire writer',
  ADD_TO_SHORTLIST: 'Add to shortlist',
  DECLINE_BID: 'Decline bid',
  UNDO_DECLINE_BID: 'Undo decline',
  INVITE_SENT: 'Invite sent',
  CANCEL_INVITE: 'Cancel invite',
  CONFIRM_WANT_CANCEL: 'Confirm that you want to cancel invite',
  CANCEL: 'Cancel',
  THANK_YOU: 'Thank you',
  YOUR_CONTRACT_STARTED: 'Your contract has successfully started',
  GOT_IT: 'Got It',
  NOTIY_WRITER: 'Notify writer',
  NOTIY_THE_WRITER: 'Notify the writer',
  WRITERS_BID: 'Writer’s bid',
  BID_NOT_AVAILABLE: 'Bid is not available',
  DECLINE: 'Decline',
  UNDO_DECLINE: 'Undo decline',
  HIRE_EDITOR: 'Hire editor',
  SHORTLISTED_BID: 'Shortlisted bid',
  PRICE_REFLECTS_THE_TIME:
    'The price reflects the time and effort that the writer needs for your order',
  BID_IS_NOT_AVAILABLE:
    'Bid is not available because this writer has not checked new files or comments yet.',
} as const;

export const ASSIGN = {
  ALL_BIDS: 'All bids',
  SHORTLISTED: 'Shortlisted',
  INVITATIONS: 'Invitations',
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
  NOW_EVALUATING: 'Writers are now evaluating your order',
  PLEASE_WAIT: 'Please wait a few minutes for the first bids',
  WRITERS_RATING: 'Writer’s rating',
  MOST_RECENT: 'Most recent',
  LOWEST_BID: 'Lowest bid',
  HIGHEST_BID: 'Highest bid',
  INVITATIONS_TITLE: 'There are no invitations to writers',
  INVITATIONS_TEXT:
    'Invite the writers with whom you wish to work, and their answers will appear here.',
} as const;

export const CREATED = {
  NEW_ORDER: 'Great! Your order has been created!',
  NEW_ORDER_WR: 'Writers are now reviewing your order and will place their bids soon.',
  NEW_ORDER_ED: 'Editors are now reviewing your order and will place their bids soon.',
  BIDDING_PHASE: 'Now that your order has been placed, you will enter the ',
  BIDDING_PHASE_: 'Bidding phase',
  BIDDING_PHASE__: '. Here is what you can do:',
  COMPARE_BIDS_WR: 'Compare the bids of writers, their ratings and reviews',
  COMPARE_BIDS_ED: 'Compare the bids of editors, their ratings and reviews',
  SELECT_WRITER: 'Select the most suitable writer',
  SELECT_EDITOR: 'Select the most suitable editor',
  HIRE_WRITER: 'Hire a writer for your order',
  HIRE_EDITOR: 'Hire an editor for your order',
  GOT_IT: 'Okay, Got it',
  NEW_PRIVATE_ORDER: 'Private order created!',
  PRIVATE_BIDDING_PHASE: 'Your order is private, and ',
  PRIVATE_BIDDING_PHASE_: 'only writers you invite can see it.',
  BROWSE_WRITER: '<span class="bold">Browse writers</span> and review their ratings & expertise',
  SEND_INVITES: '<span class="bold">Send invites</span> to the writers with whom you wish to work',
  CHOOSE_HIRE:
    '<span class="bold">Choose and hire</span> a writer from those who accepted your invite',
  GET_STARTED: 'Get started',
  INVITE_FAVORITES: 'Invite favorite writers',
} as const;

export const SWITCH_TO_PUBLIC = {
  TITLE: 'Switch this order to public?',
  TEXT: 'After switching, all writers from our database will be able to see the order details and place bids.',
  TEXT_: 'Are you sure you want to switch this order to public?',
  BTN_CANCEL: 'Stay private',
  BTN_CONFIRM: 'Switch to public',
} as const;

export const CANCEL_INVITE = {
  TITLE: 'Cancel invite',
  TEXT: 'Confirm that you want to cancel the invite of ',
  TEXT_: '. The writer will no longer see your order.',
  BTN_CANCEL: 'Keep invite',
  BTN_CONFIRM: 'Cancel invite',
} as const;

export const DECLINE_BID = {
  CONFIRM: 'Confirm that you want to decline this bid',
  BLOCK: 'Block this writer from bidding on my orders',
} as const;

export const HIRE_WRITER = {
  HIRE: 'Hire writer',
  ASSIGN_TO_ORDER: 'You’re about to assign {{writer_nick}} to the order with contract total:',
  PAYMENT:
    'The total amount will be debited from your Account balance and transferred to Escrow. You will release these funds to the writer upon the completion of the contract.',
  BID_UNAVAILABLE:
    'This bid is not available because the writer has not checked new files or comments yet.',
  NOTIFY_WRITER: 'Notify the writer, and hire as soon as the bid is confirmed.',
  NOTIFICATION_SENT: 'Notification to the writer has been sent',
  NOTIFY_BUTTON: 'Notify writer',
  DEPOSIT: 'Deposit funds',
  INSUFFICIENT_FUNDS: 'Insufficient funds',
  ACCOUNT_BALANCE: 'Your Account balance',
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

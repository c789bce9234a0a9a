export const PROFILE_EDIT = {
  UPLOAD_PHOTO: 'Upload photo',
  DELETE_PHOTO: 'Delete photo',
  NICKNAME: 'Nickname',
  NICKNAME_SHORT_ERROR: 'Min 4 symbols',
  NICKNAME_LONG_ERROR: 'Max 25 symbols',
  NICKNAME_UNAVAILABLE: 'This nickname is not available',
  'PROFILE.EDIT': 'Edit profile',
} as const;

export const PROFILE_VIEW = {
  ACCOUNT_STATUS: 'Account status',
  BIDDING_LIMIT: 'Bidding limit',
  CHANGE_PHOTO: 'Change photo',
  DELETE_PHOTO: 'Delete photo',
  MEMBER: 'Member since',
  ACCEPTED: 'Accepted',
  PAY_RATE: 'Pay rate',
  PAID: 'Paid',
  PLACE_ORDER: 'Place order',
  NO_LAST_ORDER: 'You have no Last orders',
  ORDERS: 'Orders',
  LAST_ORDERS: 'Last orders',
  ORDER: 'Order',
  DATE: 'Date',
  STATE: 'State',
  WRITER: 'Writer',
  EDITOR: 'Editor',
  RATE: 'Rating',
  BIDS_AVAILABLE: 'Bids available',
  NOTHING: 'Nothing here',
  APPEARS_FIRST_ORDER: 'Your orders will appear here after you place the first one.',
  MY: 'My profile',
} as const;

export const EDIT_PUBLIC_PROFILE = {
  MAX_SYMBOLS: 'Max 25 symbols',
  SAVE_EDITS: 'Save edits',
  NICKNAME: 'Nickname',
} as const;

export const CONTACTS = {
  TYPE_FIRST_NAME: 'Type your first name',
  TYPE_LAST_NAME: 'Type your last name',
  SET_BIRTH_DATE: 'Set your date of birth',
  BIRTH_DATE_INVALID: 'Date of birth is invalid',
  UNVERIFIED: 'Unverified',
  VERIFIED: 'Verified',
  SAVE_CHANGES: 'Save changes',
  PHONE: 'Phone number',
  '12_HOURS': '12 hours',
  '24_HOURS': '24 hours',
  TITLE: 'Contact information',
  FIRST_NAME: 'First name',
  NAME_IVALID: 'Name is invalid',
  LAST_NAME: 'Last name',
  BIRTH_DATE: 'Date of birth',
  BIRTH_DATE_REQ: 'Date of birth is required',
  TIME_FORMAT: 'Time format',
  HOURS: 'hours',
  NO_DATA: 'No data',
  VERIFY: 'Verify',
  CHANGE: 'Change',
  ADD_PHONE: 'Add phone number',
  NO_PHONES: 'You have no phone numbers',
  ADD_ANY_PHONE: 'Add a phone number to receive SMS notifications about your orders.',
} as const;

export const SETTINGS = {
  TITLE: 'Settings',
  GENERAL: 'General',
  SECURITY: 'Security',
  NOTIFICATIONS: 'Notifications',
} as const;

export const QUESTIONNAIRE = {
  HOW_HEAR: 'How did you hear about us?',
  DEFAULT: 'Select an option',
  NEXT: 'Next',
  SEARCH: 'Search engine',
  SOCIAL: 'Social network',
  TIKTOK: 'TikTok',
  INSTAGRAM: 'Instagram',
  FACEBOOK: 'Facebook',
  FACEBOOK_INSTAGRAM: 'Facebook / Instagram',
  YOUTUBE: 'YouTube',
  FRIEND: 'From a friend',
  OTHER: 'Other',
  DONE: 'Done',
  SKIP: 'Skip',
} as const;

export const STORAGE_SETTINGS = {
  APP_STORAGE: 'App storage',
  APP_CACHE: 'App cache',
  OTHER_APPS: 'Other apps',
  FREE: 'Free',
  WILL_STAY_IN_CLOUD_SERVER:
    'All media will stay in cloud server of our service and will be accessible for download and review',
  CLEAR_CACHE: 'Clear cache',
} as const;

export const NOTIFICATION_SETS = {
  TITLE: 'Notification settings',
  NOTIFICATION: 'Notification',
  IN_APP: 'In-app',
  IN_APP_SOUND: 'In-app sound',
  EMAIL_NOT_VERIFIED: 'Verify your email to receive email notifications.',
  PHONE_TO_SMS: 'Verify your phone number to receive SMS notifications.',
  TURN_ON: 'Turn on notifications',
} as const;

export const NOTIFICATIONS_SETTINGS = {
  ORDERS: 'Orders',
  BILLING: 'Billing',
  CHAT: 'Chat',
  NOTIFICATION_SETTINGS_NAV: 'Notifications settings',
  STORAGE_SETTINGS: 'Storage settings',
} as const;

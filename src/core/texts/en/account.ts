export const PROFILE_EDIT = {
  UPLOAD_PHOTO: 'Upload photo',
  DELETE_PHOTO: 'Delete photo',
  NICKNAME: 'Nickname',
  NICKNAME_SHORT_ERROR: 'Nickname short error',
  NICKNAME_LONG_ERROR: 'Nickname long error',
  NICKNAME_UNAVAILABLE: 'Nickname unavailable',
  'PROFILE.EDIT': 'Profile.edit',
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
  RATE: 'Rate',
  BIDS_AVAILABLE: 'Bids available',
  NOTHING: 'Nothing',
  APPEARS_FIRST_ORDER: 'Appears first order',
  MY: 'My',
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
  TITLE: 'Title',
  FIRST_NAME: 'First name',
  NAME_IVALID: 'Name ivalid',
  LAST_NAME: 'Last name',
  BIRTH_DATE: 'Birth date',
  BIRTH_DATE_REQ: 'Birth date req',
  TIME_FORMAT: 'Time format',
  HOURS: 'Hours',
  NO_DATA: 'No data',
  VERIFY: 'Verify',
  CHANGE: 'Change',
  ADD_PHONE: 'Add phone',
  NO_PHONES: 'No phones',
  ADD_ANY_PHONE: 'Add any phone',
} as const;

export const SETTINGS = {
  TITLE: 'Title',
  GENERAL: 'General',
  SECURITY: 'Security',
  NOTIFICATIONS: 'Notifications',
} as const;

export const QUESTIONNAIRE = {
  HOW_HEAR: 'How did you hear about us?',
  DEFAULT: 'Default',
  NEXT: 'Next',
  SEARCH: 'Search',
  SOCIAL: 'Social',
  TIKTOK: 'Tiktok',
  INSTAGRAM: 'Instagram',
  FACEBOOK: 'Facebook',
  FACEBOOK_INSTAGRAM: 'Facebook instagram',
  YOUTUBE: 'Youtube',
  FRIEND: 'Friend',
  OTHER: 'Other',
  DONE: 'Done',
  SKIP: 'Skip',
} as const;

export const STORAGE_SETTINGS = {
  APP_STORAGE: 'App storage',
  APP_CACHE: 'App cache',
  OTHER_APPS: 'Other apps',
  FREE: 'Free',
  WILL_STAY_IN_CLOUD_SERVER: 'Will stay in cloud server',
  CLEAR_CACHE: 'Clear cache',
} as const;

export const NOTIFICATION_SETS = {
  TITLE: 'Title',
  NOTIFICATION: 'Notification',
  IN_APP: 'In app',
  IN_APP_SOUND: 'In app sound',
  EMAIL_NOT_VERIFIED: 'Email not verified',
  PHONE_TO_SMS: 'Phone to sms',
  TURN_ON: 'Turn on',
} as const;

export const NOTIFICATIONS_SETTINGS = {
  ORDERS: 'Orders',
  BILLING: 'Billing',
  CHAT: 'Chat',
  NOTIFICATION_SETTINGS_NAV: 'Notifications settings',
  STORAGE_SETTINGS: 'Storage settings',
} as const;

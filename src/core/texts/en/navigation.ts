export const TABS = {
  ORDERS: 'Orders',
  WRITERS: 'Writers',
  JOBS: 'Jobs',
  NOTIFICATIONS: 'Notifications',
  NOTIFICATIONS_SETTINGS: 'Notifications',
  CHATS: 'Chat',
  ACCOUNT: 'Account',
  MORE: 'More',
  Rules: 'Rules & Tips',
} as const;

export const SIDEBAR = {
  PLACE_ORDER: 'Place order',
  BALANCE: 'Balance',
  MY_PROMO_CODES: 'My promo codes',
  POSITION: 'Position in rating',
  MY_APPLICATION: 'My application',
  HELP_CENTER: 'Help Center',
  HELP_CENTER_QVL: 'If you have any questions, write to support by mail: ',
  SETTINGS: 'Settings',
  LOGOUT: 'Logout',
  PUBLIC_PROFILE: 'Public profile',
  WRITER_PROFILE: "Writer's Profile",
  EDIT_PUBLIC_PROFILE: 'Edit public profile',
  RULES: 'Rules & Tips',
  FEEDBACK: 'Feedback',
  NOTIFICATIONS: 'Notifications',
  CHATS: 'Chats',
  MY_ORDERS: 'My orders',
  WRITERS: 'Writers',
  EDITORS: 'Editors',
  RECOMMENDATIONS: 'Recommendations',
  DOWNLOAD_MOBILE_APP: 'Download mobile app',
} as const;

export const TOOLBAR = {
  SETTINGS: 'Settings',
  CONTACT_INFORMATION: 'Contact information',
  GENERAL_INFORMATION: 'General information',
  SIGN_IN_SETTINGS: 'Sign-In & Security',
  STORAGE: 'Storage settings',
  DARK_MODE: 'Dark mode',
  MY_PROMO: 'My promo codes',
  APP: 'Mobile app',
  LOGOUT: 'Logout',
} as const;

export const UPDATE_SCREEN = {
  HEY_FRIEND: 'Hey friend!',
  NEW_FEATURE_INFO:
    "As we've added new features we would kindly ask you to update the app and come back once that's done.",
} as const;

export const WORKS_SCREEN = {
  BACK_SOON: 'We’ll be back soon!',
  MAKING_IMPROVEMENTS_INFO:
    'Our team is making improvements to our site and we’ll be back online soon! It would be better.',
} as const;

export const SWITCH_MOBILE = {
  WOULD_YOU: 'Would you like to continue in the mobile app?',
  SWITCH: 'Switch to the app',
  CONTINUE: 'Continue in the browser',
} as const;

export const NO_CONNECTION = {
  LOST: 'Connection is lost',
  CHECK_MSG: 'Check your internet connection ',
  CHECK_MSG_: 'and try again.',
  RETRY: 'Retry',
} as const;

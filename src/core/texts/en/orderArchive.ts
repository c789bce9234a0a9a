export const ORDER_ARCHIVED = {
  IS_ARCHIVED: 'This order is archived',
  TO_UNARCHIVE: 'To unarchive, enter your account password',
  PASS_PLACEHOLDER: 'Password',
  ERROR_PASS_REQUIRED: 'Password is required',
  UNARCHIVE_BUTTON: 'Unarchive',
} as const;

export const UNARCHIVE = {
  ENTER_PASS: 'Enter your account password',
  PASSWORD_REQ: 'Password is required',
} as const;

export const ARCHIVE_ORDER = {
  TITLE: 'Archive order',
  CONFIRM_MSG: 'After archiving, the order details will not be available for you',
  YES: 'Yes, archive ',
  YES_: 'order',
} as const;

export const UNARCHIVE_ORDER = {
  TITLE: 'Unarchive order',
  ENTER_PASS: 'To unarchive, enter your account password',
  PASSWORD: 'Password',
  PASSWORD_REQ: 'Password is required',
  CONFIRM_UNARCHIVE: 'Unarchive',
} as const;

export const ARCHIVED_ORDER = {
  THIS_ORDER_IS_ARCHIVED: 'This Order is archived',
  TO_UNARCHIVE_ENTER_PASS: 'To unarchive, enter your account password',
  UNARCHIVE: 'Unarchive',
} as const;

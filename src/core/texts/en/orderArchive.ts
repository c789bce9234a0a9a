export const ORDER_ARCHIVED = {
  IS_ARCHIVED: 'Is archived',
  TO_UNARCHIVE: 'To unarchive',
  PASS_PLACEHOLDER: 'Pass placeholder',
  ERROR_PASS_REQUIRED: 'Error pass required',
  UNARCHIVE_BUTTON: 'Unarchive button',
} as const;

export const UNARCHIVE = {
  ENTER_PASS: 'Enter pass',
  PASSWORD_REQ: 'Password req',
} as const;

export const ARCHIVE_ORDER = {
  TITLE: 'Title',
  CONFIRM_MSG: 'Confirm msg',
  YES: 'Yes',
  YES_: 'Yes',
} as const;

export const UNARCHIVE_ORDER = {
  TITLE: 'Title',
  ENTER_PASS: 'Enter pass',
  PASSWORD: 'Password',
  PASSWORD_REQ: 'Password req',
  CONFIRM_UNARCHIVE: 'Confirm unarchive',
} as const;

export const ARCHIVED_ORDER = {
  THIS_ORDER_IS_ARCHIVED: 'This Order is archived',
  TO_UNARCHIVE_ENTER_PASS: 'To unarchive, enter your account password',
  UNARCHIVE: 'Unarchive',
} as const;

export const ADD_EMAIL = {
  CHECK: 'Check your inbox',
  ENTER_PASSWORD: 'Enter password',
  NEW_EMAIL: 'New email',
  EMAIL_REQ: 'Email req',
  VERIFICATION: 'Verification',
} as const;

export const ADD_PHONE = {
  COUNTRY_CODE: 'Country code',
  COUNTRY_REQ: 'Country req',
  ENTER_PHONE_NUMBER_TX: 'Enter phone number tx',
  ENTER_PHONE_NUMBER_TX_: 'Enter phone number tx',
  PHONE_NUM: 'Phone num',
  PHONE_REQ: 'Phone req',
  ALLOWED_SYMB: 'Allowed symb',
  VERIFY_CODE: 'Verify code',
} as const;

export const VERIFY_EMAIL = {
  VERIFY_LINK: 'Verify link',
  CHECK_NOTIF: 'Check notif',
  CHECK_NOTIF_: 'Check notif',
  CHECK_NOTIF__: 'Check notif',
  VERIFY_SENT: 'Verify sent',
  CHECK_INBOX: 'Check inbox',
} as const;

export const VERIFY_PHONE = {
  VERIFY_PHONE: 'Verify phone',
  VERIFY_PHONE_: 'Verify phone',
  KEY_REQ: 'Key req',
  RESEND_CODE: 'Resend code',
  SENDING: 'Sending',
  REQUEST_AGAIN: 'Sent. You will be able to request SMS in {{resend_time}} seconds',
} as const;

export const VERIFY = {
  VERIFY_CODE: 'Verify code',
  PHONE: 'Phone',
  NO_PHONE_TXT: 'No phone txt',
  '4_DIGIT': '4 digit',
  '4_DIGIT_ENTER': '4 digit enter',
  TYPE_PHONE: 'Type phone number',
  CHANGE_EMAIL: 'Change email',
  RE_SEND: 'Re send',
  RE_SEND_CODE: 'Re send code',
  CHANGE_PHONE: 'Change phone',
  SET_PHONE: 'Set phone',
  EMAIL_VERIFICATION: 'Email verification',
  EMAIL_VERIFICATION_2: 'Email verification 2',
  PHONE_VERIFICATION: 'Phone verification',
  PHONE_HELP: 'Phone help',
  PHONE_HELP1: 'Phone help1',
  PHONE_HELP2: 'Phone help2',
  PHONE_HELP3: 'Phone help3',
  EMAIL: 'Email',
  NEW_PHONE_NUMBER: 'New phone number',
  PHONE_VERIFY: 'Phone verify',
  NEXT: 'Next',
  EMAIL_VERIFIED: 'Email verified',
  EMAIL_MSG: 'Email msg',
  EMAIL_MSG_: 'Email msg',
  ADD_EMAIL: 'Add email',
  ADD_PHONE: 'Add phone',
} as const;

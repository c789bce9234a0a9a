export const ADD_EMAIL = {
  CHECK: 'Check your inbox',
  ENTER_PASSWORD: 'Enter your password',
  NEW_EMAIL: 'New email',
  EMAIL_REQ: 'Email is required',
  VERIFICATION: 'We sent a verification link to your new email. Follow it to confirm the address.',
} as const;

export const ADD_PHONE = {
  COUNTRY_CODE: 'Country code',
  COUNTRY_REQ: 'Country is required',
  ENTER_PHONE_NUMBER_TX: 'Enter your phone number. ',
  ENTER_PHONE_NUMBER_TX_: 'A 4-digit verification code will be sent to this phone number.',
  PHONE_NUM: 'Phone number',
  PHONE_REQ: 'Phone number is required',
  ALLOWED_SYMB: 'Only digits are allowed',
  VERIFY_CODE: 'Send code',
} as const;

export const VERIFY_EMAIL = {
  VERIFY_LINK: 'Send verification link',
  CHECK_NOTIF: 'Please check your ',
  CHECK_NOTIF_: ' inbox ',
  CHECK_NOTIF__: 'and follow the link to verify your email.',
  VERIFY_SENT: 'Verification link has been sent to your email',
  CHECK_INBOX: 'Check your inbox',
} as const;

export const VERIFY_PHONE = {
  VERIFY_PHONE: 'We sent an SMS with a verification code to ',
  VERIFY_PHONE_: '. Enter the code below.',
  KEY_REQ: 'Verification code is required',
  RESEND_CODE: 'Re-send verification code',
  SENDING: 'Sending...',
  REQUEST_AGAIN: 'Sent. You will be able to request SMS in {{resend_time}} seconds',
} as const;

export const VERIFY = {
  VERIFY_CODE: 'Verify',
  PHONE: 'Verify phone number',
  NO_PHONE_TXT:
    'There is no set phone number for your account. Enter your phone number to continue.',
  '4_DIGIT': 'A 4-digit verification code will be sent to this phone number.',
  '4_DIGIT_ENTER': 'Enter the 4-digit code, that was sent to you via SMS.',
  TYPE_PHONE: 'Type phone number',
  CHANGE_EMAIL: 'Change email',
  RE_SEND: 'Re-send link',
  RE_SEND_CODE: 'Re-send verification code',
  CHANGE_PHONE: 'Change phone number',
  SET_PHONE: 'Add phone number',
  EMAIL_VERIFICATION: 'Email verification',
  EMAIL_VERIFICATION_2: 'Verification link has been sent to your email',
  PHONE_VERIFICATION: 'Your phone number has been verified.',
  PHONE_HELP: 'If you have not received the verification sms, follow the instructions below:',
  PHONE_HELP1: '- Call your mobile operator',
  PHONE_HELP2: '- Ask them to “Activate ALL promo messages”',
  PHONE_HELP3:
    '- Thereafter, you should receive a message from your operator confirming that the number has been whitelisted',
  EMAIL: 'Verify email',
  NEW_PHONE_NUMBER: 'New phone number',
  PHONE_VERIFY: 'Phone verification',
  NEXT: 'Next',
  EMAIL_VERIFIED: 'Your email has been verified.',
  EMAIL_MSG: 'We’ve sent an email to ',
  EMAIL_MSG_: '. Follow the link in it to verify your address.',
  ADD_EMAIL: 'Add email',
  ADD_PHONE: 'Add phone number',
} as const;

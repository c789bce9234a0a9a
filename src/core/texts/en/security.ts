export const WEB_SESSION = {
  SESSIONS: 'Web sessions',
  DEVICES: 'Devices',
  LOG_OUT_ALL_DEVICESS: 'Log out on all devices',
} as const;

export const CHANGE_PASSWORD = {
  NEW_PASSWORD: 'Create new password',
  NEW_PASSWORD_2:
    'There is no set password on your account. Create your personal password to continue.',
  FORGOT: 'Forgot password?',
  NEW: 'New password',
  RETYPE: 'Re-type password',
  INSTR_RESET: 'You will receive email with instructions from us on how to to set your password.',
  CHANGED: 'Your password was changed.',
  CHANGE: 'Change password',
  SEND_MAIL: 'Send email',
  PASS_CHANGED: 'Password changed',
  CURRENT: 'Current password',
  REQUIRED: 'Password is required',
  INSTR_SET: 'Check your {{mail}} inbox for instructions from us on how to set your password.',
  SET_PASS: 'Set password',
} as const;

export const DEACTIVATE_ACC = {
  DEACTIVATE_ACC_TITLE: 'Delete account',
  DEACTIVATE_ACC_TEXT: 'After 14 days, your account will be deleted\nand unable to be restored.',
  DEACTIVATE: 'If you want to delete your account, you must:',
  DEACTIVATE_MY_ACC: 'Delete my account',
  PASS_CHANGED: 'Your account has been deactivated.',
  ENTER_PASS: 'Enter your password to confirm',
  PASS_REQ: 'Password is required',
} as const;

export const UNLINK_ACC = {
  UNLINK_SOCIAL: 'Unlinking social account',
  UNLINK_MSG_2: 'You will unable to login in Quorvel with this account.',
  SET_PASS: 'Set password',
  UNLINK_MSG: 'Confirm that you want to unlink this social account.',
} as const;

export const SECURITY = {
  PASSWORD: 'Password',
  DEACTIVATE: 'Delete account',
  IP: 'IP',
  LAST_ACTIVE: 'Last activity',
  CURRENT: 'current',
  LOG_OUT: 'Log out',
  SOCIAL_TITLE: 'Link to social networks',
  ACCOUNT: 'Account',
  LOGIN: 'Login',
  CHANGE: 'Change password',
  SET: 'Set password',
  FACEBOOK: 'Facebook',
  GOOGLE: 'Google',
  APPLE: 'Apple',
  UNLINK: 'Unlink',
  SESSIONS: 'Web sessions',
  LOG_OUT_DEVICES: 'Log out on all devices',
  DEVICE: 'Device',
  ACTIVATE_TWOFA: 'Activate two-factor authentication',
  MANAGE_TWOFA: 'Manage two-factor authentication',
  ENTER_PASS: 'Enter your password',
  ENTER_PASS_MODAL_TITLE: 'Confirm your password',
  ENTER_PASS_OK_BTN: 'Confirm',
} as const;

export const TWO_FACTOR = {
  TITLE: 'Two-Factor Authentication',
  ADD_DEVICE: 'Add new device',
  DISABLE_DEVICE: 'Disable all devices',
  CONFIRM_BACKUP: 'Confirm that you saved backup code?',
  CONFIRM_BACKUP_2:
    'Backup code will be the only way to sign in to your account in case your phone is unavailable.',
  ENTER_COFIRM_CODE: 'Enter Confirmation Code',
  ASK_FOR_VC_TITLE: 'Add or change your two factor authentication apps.',
  AUTH_APP_TITLE: 'Authentication App',
  PHONE_VERIFICATION: 'Phone verification',
  GO_PHONE_VERIFICATION:
    'Your phone number has not been verified. Go through the verification step to continue.',
  AUTH_APP_DESC:
    'Add Google Authenticator, 1Password, Duo Security, Authy and other authentication apps.',
  SET_VIA_TPA_TITLE: 'Set up via 3rd Party Authenticator app',
  SET_UP_CURRENT: 'Set up on current device',
  SET_VIA_TPA_DESC:
    'Use your authentication app (such as Duo or Google Authenticator) to scan this QR code. Sign in to your account using the back up code if your phone is unavailable.',
  OR_ENTER_IN_APP: 'Or enter this code into your authentication app',
  SECURITY_METHOD: 'Security method',
  SUCCESS_TITLE: 'Two-factor authentication is on',
  SUCCESS_DESC: 'From now on, we will ask for a verification code each time you sign in.',
  OTP_REQ: 'Verification code is required',
  PLS_COFIRM_CODE: 'Please enter the confirmation code you see on your authentication app.',
  YOU_SC_METHOD: 'Your security method',
  TURN_OFF: 'Turn off two-factor authentication',
  SET_VIA_TPA_DESC_2:
    'Use your **authentication app** (such as Duo or Google Authenticator) to scan this QR code.',
  SET_VIA_TPA_DESC2_2: 'If you cannot scan the QR code, ',
  SET_VIA_TPA_DESC2_3: 'enter this code into your authentication app.',
  LOGIN_DESK: 'Enter the code from your authentication app to sign in.',
  SEND_SMS_NUMBER: 'Send SMS to your number {{ phone }}',
  RESEND_MESSAGE: 'Resend the message after {{ time }} seconds',
} as const;

export const NOT_ALLOWED = {
  FAILED: 'Action is not allowed',
  TRANSACTION_FAILED: 'Transaction failed',
  SUSPENDED: 'Account suspended',
  SUSPENDED_MSG: 'You can not perform this action because your account was suspended',
  PROBATION: 'Account on probation',
  PROBATION_MSG: 'You cannot perform this action until your probation period has ended',
} as const;

import { translate } from '@/core/texts';
import type { Validators } from '@/ui/forms/validate';

export const EMAIL_RULES: Validators = { isRequired: true, isEmail: true, minLength: 3 };

const PASSWORD_LENGTH = 6;

export const PASSWORD_RULES: Validators = {
  isRequired: true,
  isPassword: true,
  minLength: PASSWORD_LENGTH,
};

/** What to do about an e-mail address that is not valid. */
export function emailError(value: string) {
  if (value.trim() === '') return translate('AUTH.ENTER_EMAIL');
  if (/\s/.test(value)) return 'Email can not contain spaces';
  return translate('FORM_ERRORS.INVALID_EMAIL');
}

/** What to do about a password that is not valid. */
export function passwordError(value: string) {
  if (value.trim() === '') return translate('AUTH.ENTER_PASSWORD');
  if (/\s/.test(value)) return translate('FORM_ERRORS.NO_SPACES');
  if (value.includes('\\')) return 'Password can not contain a backslash';
  return `Password must have at least ${PASSWORD_LENGTH} characters`;
}

import { translate } from '@/core/texts';
import type { Validators } from '@/ui/forms/validate';

export const EMAIL_RULES: Validators = { isRequired: true, isEmail: true, minLength: 3 };

const SHORTEST_PASSWORD = 6;
const LONGEST_PASSWORD = 32;

export const PASSWORD_RULES: Validators = {
  isRequired: true,
  isPassword: true,
  minLength: SHORTEST_PASSWORD,
};

/** For a password that replaces another one. */
export const NEW_PASSWORD_RULES: Validators = { ...PASSWORD_RULES, maxLength: LONGEST_PASSWORD };

/** The text that says how to correct an invalid e-mail address. */
export function emailError(value: string) {
  if (value.trim() === '') return translate('AUTH.ENTER_EMAIL');
  if (/\s/.test(value)) return 'Email cannot contain spaces';
  return translate('FORM_ERRORS.INVALID_EMAIL');
}

/** The text that says how to correct an invalid password. */
export function passwordError(value: string) {
  if (value.trim() === '') return translate('AUTH.ENTER_PASSWORD');
  if (/\s/.test(value)) return translate('FORM_ERRORS.NO_SPACES');
  if (value.includes('\\')) return 'Password cannot contain a backslash';
  return value.length < SHORTEST_PASSWORD
    ? `Password must have at least ${SHORTEST_PASSWORD} characters`
    : `Password can have at most ${LONGEST_PASSWORD} characters`;
}

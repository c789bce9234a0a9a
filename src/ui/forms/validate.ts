import {
  emailValidator,
  isCardName,
  isCardNumber,
  isExpDate,
  isName,
  isNickname,
  isPassword,
  maxAmount,
  maxLengthValidator,
  minAmount,
  minLengthValidator,
  requiredDraftValidator,
  requiredValidator,
} from './validators';

const checks = {
  minLength: minLengthValidator,
  maxLength: maxLengthValidator,
  minAmount,
  maxAmount,
  isRequired: requiredValidator,
  isRequiredDraft: requiredDraftValidator,
  isEmail: emailValidator,
  isNickname,
  isName,
  isCardName,
  isCardNumber,
  isExpDate,
  isPassword,
};

/** The checks that a value has to pass. From `isEmail` on, each applies even if set to false. */
export interface Validators {
  minLength?: number;
  maxLength?: number;
  minAmount?: number | string;
  maxAmount?: number | string;
  isRequired?: boolean | number;
  isRequiredDraft?: boolean | number;
  isEmail?: boolean;
  isNickname?: boolean;
  isName?: boolean;
  isCardName?: boolean;
  isCardNumber?: boolean;
  isExpDate?: boolean;
  isPassword?: boolean;
}

const checkOf = new Map<string, (value: unknown, parameter: never) => boolean>(
  Object.entries(checks),
);

/** Whether a value passes every check of its set, asked in the order in which they are written. */
export function validate(value: unknown, validators: Validators = {}) {
  return Object.entries(validators).every(
    ([name, parameter]) => checkOf.get(name)?.(value, parameter as never) ?? true,
  );
}

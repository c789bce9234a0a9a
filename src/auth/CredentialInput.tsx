import { View } from 'react-native';
import { translate } from '@/core/texts';
import type { FormControl } from '@/ui/forms/formControl';
import { FieldError } from '@/ui/input/FieldError';
import { Input } from '@/ui/input/Input';
import type { InputProps } from '@/ui/input/inputProps';
import { emailError, passwordError } from './credentialFields';

interface CredentialInputProps extends Omit<InputProps, 'value' | 'isInvalid'> {
  type: 'email' | 'changeEmail' | 'password';
  field: FormControl<string>;
  /** Shows what is wrong with the field. */
  isChecked: boolean;
  /** The password that this one has to repeat. */
  repeats?: string;
}

/** The field for an e-mail address or a password, with the error below it. */
export function CredentialInput({ field, isChecked, repeats, ...input }: CredentialInputProps) {
  const { value, valid } = field;
  const isRepeated = repeats === undefined || repeats === value;
  const isWrong = isChecked && !(valid && isRepeated);

  const fieldError = input.type === 'password' ? passwordError : emailError;
  const error = isRepeated ? fieldError(value) : translate('AUTH.PASSWORDS_NOT_MATCH');
  return (
    <View>
      <Input {...input} value={value} isInvalid={isWrong} />
      {isWrong && <FieldError text={error} />}
    </View>
  );
}

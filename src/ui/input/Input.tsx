import { StyleSheet, View } from 'react-native';
import { EmailInput } from './EmailInput';
import type { InputProps } from './inputProps';
import { LongTextInput } from './LongTextInput';
import { MoneyInput } from './MoneyInput';
import { PasswordInput } from './PasswordInput';
import { PhoneInput } from './PhoneInput';
import { PlainInput } from './PlainInput';

/** The app's labeled text field. It keeps no value: the caller does, and gets every change. */
export function Input({ formInput = false, ...props }: InputProps) {
  const field = fieldOf(props);
  if (!formInput) return field;
  return <View style={[styles.inCard, props.multiline && styles.flexible]}>{field}</View>;
}

function fieldOf(props: InputProps) {
  switch (props.type) {
    case 'email':
    case 'changeEmail':
      return <EmailInput {...props} />;
    case 'password':
      return <PasswordInput {...props} />;
    case 'phone':
      return <PhoneInput {...props} />;
    case 'money':
      return <MoneyInput {...props} />;
    case 'multi':
    case 'comment':
      return <LongTextInput {...props} />;
    default:
      return <PlainInput {...props} />;
  }
}

const styles = StyleSheet.create({
  // Removes the margin that every field has at its sides.
  inCard: { marginHorizontal: -16 },
  flexible: { flexGrow: 1, flexShrink: 1 },
});

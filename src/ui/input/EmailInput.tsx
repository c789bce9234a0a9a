import Mail from 'lucide-react-native/icons/mail';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { IconField } from './IconField';
import type { InputProps } from './inputProps';

const EXAMPLE = 'name@example.com';

export function EmailInput({ type, signUp, authColor, ...field }: InputProps) {
  const { colors } = useThemeStyles();
  const signingIn = type === 'email';
  return (
    <IconField
      {...field}
      signUp={signingIn && signUp}
      label="Email"
      icon={Mail}
      iconColor={authColor ? themeColors.lightUI2 : colors.ui2}
      control={{
        placeholder: signingIn ? 'Email' : EXAMPLE,
        placeholderTextColor: authColor && signingIn ? themeColors.lightUI2 : colors.ui2,
        keyboardType: 'email-address',
        // By this name password managers fill in the address of an account.
        textContentType: signingIn ? 'username' : 'emailAddress',
        autoComplete: signingIn ? 'username' : 'email',
        autoCapitalize: 'none',
      }}
    />
  );
}

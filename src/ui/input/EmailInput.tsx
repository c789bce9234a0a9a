import Mail from 'lucide-react-native/icons/mail';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { IconField } from './IconField';
import type { InputProps } from './inputProps';

const EXAMPLE = 'name@example.com';

export function EmailInput({ type, signUp, authColor, ...field }: InputProps) {
  const { dark } = useThemeStyles();
  const muted = dark ? themeColors.darkUI2 : themeColors.lightUI2;
  const signingIn = type === 'email';
  return (
    <IconField
      {...field}
      signUp={signingIn && signUp}
      label="Email"
      icon={Mail}
      iconColor={authColor ? themeColors.lightUI2 : muted}
      control={{
        placeholder: signingIn ? 'Email' : EXAMPLE,
        placeholderTextColor: authColor && signingIn ? themeColors.lightUI2 : muted,
        keyboardType: 'email-address',
        // By this name password managers fill in the address of an account.
        textContentType: signingIn ? 'username' : 'emailAddress',
        autoComplete: signingIn ? 'username' : 'email',
        autoCapitalize: 'none',
      }}
    />
  );
}

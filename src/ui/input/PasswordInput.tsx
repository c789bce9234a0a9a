import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Lock from 'lucide-react-native/icons/lock';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { IconField } from './IconField';
import type { InputProps } from './inputProps';

export function PasswordInput({
  placeholder,
  authColor,
  newPassword = false,
  ...field
}: InputProps) {
  const { baseStyles, colors } = useThemeStyles();
  const [hidden, setHidden] = useState(true);

  const color = authColor ? themeColors.lightUI2 : colors.ui2;
  const label = placeholder ?? translate('SECURITY.PASSWORD');
  const toggle = () => {
    easeOnIOS();
    setHidden(!hidden);
  };
  const Glyph = hidden ? EyeOff : Eye;
  return (
    <IconField
      {...field}
      label={label}
      icon={Lock}
      iconColor={color}
      control={{
        placeholder: label,
        placeholderTextColor: color,
        keyboardType: 'default',
        textContentType: newPassword ? 'newPassword' : 'password',
        autoComplete: newPassword ? 'new-password' : 'current-password',
        autoCapitalize: 'none',
        secureTextEntry: hidden,
      }}
      end={
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={hidden ? 'Show password' : 'Hide password'}
          hitSlop={12}
          style={[baseStyles.InputImgPassEnd, styles.centred]}
          onPress={toggle}
        >
          <Glyph size={20} strokeWidth={2.5} color={color} />
        </Pressable>
      }
    />
  );
}

const styles = StyleSheet.create({
  centred: { top: 0, bottom: 0, justifyContent: 'center' },
});

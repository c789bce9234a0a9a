import Phone from 'lucide-react-native/icons/phone';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { IconField } from './IconField';
import type { InputProps } from './inputProps';

export function PhoneInput({ placeholder, signUp: _, ...field }: InputProps) {
  const { dark } = useThemeStyles();
  return (
    <IconField
      {...field}
      label={placeholder ?? 'Phone'}
      icon={Phone}
      iconSize={16}
      iconStroke={1.5}
      iconColor={dark ? themeColors.darkUI2 : themeColors.lightUI2}
      control={{
        placeholder,
        placeholderTextColor: dark ? themeColors.darkUI4 : themeColors.lightUI4,
        keyboardType: 'number-pad',
        autoComplete: 'tel',
        dataDetectorTypes: 'phoneNumber',
      }}
    />
  );
}

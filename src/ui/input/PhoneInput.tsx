import Phone from 'lucide-react-native/icons/phone';
import { useThemeStyles } from '@/ui/theme';
import { IconField } from './IconField';
import type { InputProps } from './inputProps';

export function PhoneInput({ placeholder, signUp: _, ...field }: InputProps) {
  const { colors } = useThemeStyles();
  return (
    <IconField
      {...field}
      label={placeholder ?? 'Phone'}
      icon={Phone}
      iconSize={16}
      iconStroke={1.5}
      iconColor={colors.ui2}
      control={{
        placeholder,
        placeholderTextColor: colors.ui4,
        keyboardType: 'number-pad',
        autoComplete: 'tel',
        dataDetectorTypes: 'phoneNumber',
      }}
    />
  );
}

import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { InputLabel } from './InputLabel';

interface PickFieldProps {
  label: string;
  value: string;
  /** Stands before the value. */
  picture?: ReactNode;
  icon: LucideIcon;
  disabled?: boolean;
  /** Opens what the value is picked from. */
  open: () => void;
}

/** Looks like a text field, but its value is picked. */
export function PickField({ label, value, picture, icon: Icon, disabled, open }: PickFieldProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const isFilled = value !== '';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isFilled ? `${label}, ${value}` : label}
      disabled={disabled}
      onPress={open}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <InputLabel text={label} shown={isFilled} />
      <View style={[baseStyles.newInput, isFilled && baseStyles.bgUI8, styles.field]}>
        {picture}
        <AppText
          size={16}
          tone={isFilled ? 'main' : 'second'}
          lines={1}
          style={[disabled && txtStyles.txtUI3, styles.value]}
        >
          {isFilled ? value : label}
        </AppText>
        <Icon size={20} strokeWidth={1.5} color={disabled ? colors.ui4 : colors.ui2} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  field: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  value: { flex: 1 },
});

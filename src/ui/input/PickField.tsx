import type { LucideIcon } from 'lucide-react-native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { labelAndValue } from '@/platform/screen/labelAndValue';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { InputLabel } from './InputLabel';

interface PickFieldProps {
  label: string;
  /** The text of what is chosen; nothing is chosen while it is empty. */
  value?: string | null;
  /** Stands in the empty field in place of the label. */
  placeholder?: string;
  /**
   * Where the label stands: like that of an input, always above the field, or only for screen
   * readers, when a heading says it already.
   */
  caption?: 'input' | 'above' | 'hidden';
  /** Stands before the value. */
  picture?: ReactNode;
  /** Stands after the value; null for none. */
  icon?: LucideIcon | null;
  disabled?: boolean;
  /** The choices are on their way. */
  isLoading?: boolean;
  /** Opens what the value is picked from. */
  open: () => void;
}

/** Looks like a text field, but its value is picked from a list, a calendar or a clock. */
export function PickField({
  label,
  value,
  placeholder = label,
  caption = 'input',
  picture,
  icon: Icon = ChevronDown,
  disabled = false,
  isLoading = false,
  open,
}: PickFieldProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const isFilled = Boolean(value);
  const isInput = caption === 'input';
  const text = isFilled || placeholder === label ? value : placeholder;
  return (
    <Pressable
      accessibilityRole="button"
      {...labelAndValue(text ? `${label},` : label, text)}
      disabled={disabled}
      onPress={open}
      style={({ pressed }) => [!isInput && styles.block, pressed && styles.pressed]}
    >
      {isInput && <InputLabel text={label} shown={isFilled} />}
      {caption === 'above' && <AppText tone="second">{label}</AppText>}
      <View
        style={[
          baseStyles.newInput,
          !isInput && [styles.alone, baseStyles.brUI5],
          isFilled && baseStyles.bgUI8,
          styles.field,
        ]}
      >
        {picture}
        <AppText
          size={16}
          tone={isFilled ? 'main' : 'second'}
          lines={2}
          style={[disabled && txtStyles.txtUI3, styles.value]}
        >
          {isFilled ? value : placeholder}
        </AppText>
        {isLoading ? (
          <ActivityIndicator size="small" color={colors.primary} accessibilityLabel="Loading" />
        ) : (
          Icon && <Icon size={20} strokeWidth={1.5} color={disabled ? colors.ui4 : colors.ui2} />
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  alone: { marginStart: 0, marginEnd: 0 },
  pressed: { opacity: 0.6 },
  field: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  value: { flex: 1 },
});

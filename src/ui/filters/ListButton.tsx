import type { LucideIcon } from 'lucide-react-native';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';
import { CountBadge } from './CountBadge';

interface ListButtonProps {
  icon: LucideIcon;
  iconSize?: number;
  label: string;
  /** The icon and the label in purple: the list is not in its usual order. */
  iconUsed?: boolean;
  labelUsed?: boolean;
  count?: number;
  pressed: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A button above a list that opens one of its sheets. */
export function ListButton({
  icon: Icon,
  iconSize = 18,
  label,
  iconUsed = false,
  labelUsed = false,
  count = 0,
  pressed,
  style,
}: ListButtonProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  return (
    <PressableScale
      hitSlop={{ top: 8, bottom: 8 }}
      handlePress={pressed}
      style={[baseStyles.btnSort, styles.button, style]}
    >
      <Icon size={iconSize} color={iconUsed ? colors.purple : colors.ui1} />
      <Text
        numberOfLines={1}
        style={[
          styles.label,
          txtStyles.fs14Regular,
          labelUsed ? txtStyles.txtPurple : txtStyles.txtUI1,
        ]}
      >
        {label}
      </Text>
      {count > 0 && <CountBadge>{count}</CountBadge>}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: 0,
    paddingHorizontal: 12,
  },
  label: { flexShrink: 1 },
});

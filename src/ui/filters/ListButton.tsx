import type { LucideIcon } from 'lucide-react-native';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { useWorkingPress } from '@/ui/button/useWorkingPress';
import { AppText } from '@/ui/text/AppText';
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
  /** When it returns a promise, the button shows a spinner until that settles. */
  pressed: () => unknown;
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
  const { baseStyles, colors } = useThemeStyles();
  const { working, press } = useWorkingPress(pressed);
  return (
    <PressableScale
      aria-busy={working}
      disabled={working}
      hitSlop={{ top: 8, bottom: 8 }}
      handlePress={press}
      style={[baseStyles.btnSort, styles.button, style]}
    >
      {working ? (
        <ActivityIndicator size="small" color={colors.ui1} />
      ) : (
        <Icon size={iconSize} color={iconUsed ? colors.purpleText : colors.ui1} />
      )}
      <AppText tone={labelUsed ? 'purple' : 'main'} lines={2} center style={styles.label}>
        {label}
      </AppText>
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
    height: 'auto',
    minHeight: 32,
    marginHorizontal: 0,
    paddingHorizontal: 12,
  },
  label: { flexShrink: 1 },
});

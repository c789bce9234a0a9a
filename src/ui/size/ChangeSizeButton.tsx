import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/ui/button/Pressable';
import { useThemeStyles } from '@/ui/theme';

interface ChangeSizeButtonProps {
  /** For screen readers, such as "Less". */
  label: string;
  onPress?: () => void;
  /** A press starts and ends, for callers that repeat while it lasts. */
  onPressIn?: () => void;
  onPressOut?: () => void;
  renderIcon: () => ReactNode;
  disable?: boolean;
  plus?: boolean;
  /** A plus button that stands out. */
  standsOut?: boolean;
}

/** The plus or the minus of a size. */
export function ChangeSizeButton({
  label,
  renderIcon,
  disable = false,
  plus = false,
  standsOut = false,
  ...press
}: ChangeSizeButtonProps) {
  const { baseStyles, colors } = useThemeStyles();
  const isGrey = disable && !plus;
  return (
    <Pressable
      repeats
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disable}
      style={({ pressed }) => [
        styles.button,
        baseStyles.bgUI8,
        baseStyles.brUI5,
        isGrey && [baseStyles.bgUI5, styles.grey],
        plus && standsOut && { backgroundColor: colors.success, borderColor: colors.success },
        pressed && styles.pressed,
      ]}
      {...press}
    >
      {renderIcon()}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  grey: { opacity: 0.5 },
  pressed: { opacity: 0.6 },
});

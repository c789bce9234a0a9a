import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type IconRecord, SvgIcon } from '@/ui/icons';
import { useThemeStyles } from '@/ui/theme';
import { PressableScale } from './PressableScale';

interface SquareButtonProps {
  icon: IconRecord;
  label: string;
  pressed: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An icon button of headers and sheets. */
export function SquareButton({ icon, label, pressed, style }: SquareButtonProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel={label}
      hitSlop={8}
      handlePress={pressed}
      style={[baseStyles.closeBtn, styles.centred, style]}
    >
      <SvgIcon url={icon} size={16} color={colors.ui1} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });

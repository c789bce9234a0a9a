import { StyleSheet, Text } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface EmojiButtonProps {
  isSelected: boolean;
  emoji: string;
  name: string;
  value: number;
  disabled?: boolean;
  onPress: (value: number) => void;
}

/** One face of the scale. */
export function EmojiButton({
  isSelected,
  emoji,
  name,
  value,
  disabled,
  onPress,
}: EmojiButtonProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel={name}
      aria-pressed={isSelected}
      disabled={disabled}
      handlePress={() => onPress(value)}
      style={[styles.button, isSelected && baseStyles.bgUI9]}
    >
      <Text allowFontScaling={false} style={[styles.face, { color: colors.ui1 }]}>
        {emoji}
      </Text>
      <AppText size={12} tone={isSelected ? 'main' : 'second'} lines={1}>
        {name}
      </AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', paddingVertical: 10, borderRadius: 12, gap: 4 },
  face: { fontSize: 30, lineHeight: 38 },
});

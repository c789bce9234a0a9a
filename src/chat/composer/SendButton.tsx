import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import { StyleSheet } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

interface SendButtonProps {
  disabled: boolean;
  pressed: () => void;
}

export function SendButton({ disabled, pressed }: SendButtonProps) {
  const { colors } = useThemeStyles();
  const color = disabled ? colors.ui4 : colors.primary;
  return (
    <PressableScale
      accessibilityLabel="Send"
      disabled={disabled}
      handlePress={pressed}
      style={styles.button}
    >
      <SendHorizontal size={24} strokeWidth={2} color={color} fill={color} fillOpacity={0.2} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

import { Text } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

export function ResetButton({ label, pressed }: { label: string; pressed: () => void }) {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <PressableScale hitSlop={8} handlePress={pressed} style={baseStyles.resetBtn}>
      <Text style={[txtStyles.fs14Regular, txtStyles.txtUI1]}>{label}</Text>
    </PressableScale>
  );
}

import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

export function ResetButton({ label, pressed }: { label: string; pressed: () => void }) {
  const { baseStyles } = useThemeStyles();
  return (
    <PressableScale hitSlop={8} handlePress={pressed} style={baseStyles.resetBtn}>
      <AppText>{label}</AppText>
    </PressableScale>
  );
}

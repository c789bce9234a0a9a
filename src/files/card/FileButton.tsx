import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { isMeantForFormer } from '@/platform/touch/pressGuard';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

interface FileButtonProps {
  icon: LucideIcon;
  name: string;
  press: () => void;
}

let changedAt = -Infinity;

/** A small button at the end of a file's card. */
export function FileButton({ icon: Icon, name, press }: FileButtonProps) {
  const { colors } = useThemeStyles();
  const change = () => {
    // The former press may have drawn another file under the finger.
    if (isMeantForFormer(changedAt)) return;
    changedAt = performance.now();
    press();
  };
  return (
    <PressableScale accessibilityLabel={name} handlePress={change} style={styles.button}>
      <Icon size={22} strokeWidth={2.5} color={colors.ui2} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

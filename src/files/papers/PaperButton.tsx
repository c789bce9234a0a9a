import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

interface PaperButtonProps {
  icon: LucideIcon;
  name: string;
  press: () => void;
}

/** The small button at the end of a file's row. */
export function PaperButton({ icon: Icon, name, press }: PaperButtonProps) {
  const { colors } = useThemeStyles();
  return (
    <PressableScale accessibilityLabel={name} handlePress={press} style={styles.button}>
      <Icon size={20} color={colors.ui2} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';

interface FileButtonProps {
  icon: LucideIcon;
  name: string;
  press: () => void;
}

/** A small button at the end of a file's card. */
export function FileButton({ icon: Icon, name, press }: FileButtonProps) {
  const { colors } = useThemeStyles();
  return (
    <PressableScale accessibilityLabel={name} handlePress={() => press()} style={styles.button}>
      <Icon size={22} strokeWidth={2.5} color={colors.ui2} />
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

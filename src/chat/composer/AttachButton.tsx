import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { useThemeStyles } from '@/ui/theme';
import { RoundIcon } from './RoundIcon';

export function AttachButton({ pressed }: { pressed: () => void }) {
  const { colors } = useThemeStyles();
  return (
    <PressableScale accessibilityLabel="Attach files" handlePress={pressed} style={styles.button}>
      <RoundIcon>
        <Plus size={24} strokeWidth={1.5} color={colors.ui1} />
      </RoundIcon>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

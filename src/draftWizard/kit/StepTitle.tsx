import { StyleSheet, View } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { InfoCircleIcon } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface StepTitleProps {
  text: string;
  /** Explains more; without it there is no button. */
  onPress?: () => void;
}

/** What a step asks for, in one sentence. */
export function StepTitle({ text, onPress }: StepTitleProps) {
  const { colors } = useThemeStyles();
  return (
    <View style={styles.row}>
      <AppText tone="second" style={styles.text}>
        {text}
      </AppText>
      {onPress && (
        <PressableScale accessibilityLabel="More about it" hitSlop={14} handlePress={onPress}>
          <InfoCircleIcon size={20} color={colors.ui2} />
        </PressableScale>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  text: { flex: 1 },
});

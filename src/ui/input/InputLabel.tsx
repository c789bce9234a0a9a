import { StyleSheet } from 'react-native';
import { FadeInView } from '@/ui/motion/FadeInView';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface InputLabelProps {
  text: string;
  shown: boolean;
}

/** Keeps its place while it is hidden, so that nothing moves when it comes. */
export function InputLabel({ text, shown }: InputLabelProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <FadeInView animate={shown} style={styles.label}>
      <AppText size={12} tone="second" lines={1} style={baseStyles.inputLabel}>
        {text}
      </AppText>
    </FadeInView>
  );
}

const styles = StyleSheet.create({ label: { marginTop: 8 } });

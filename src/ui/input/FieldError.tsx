import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/text/AppText';

/** Says under a field what to do about it. */
export function FieldError({ text }: { text: string }) {
  return (
    <AppText size={12} tone="danger" accessibilityRole="alert" style={styles.error}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({ error: { marginHorizontal: 16, marginTop: 4 } });

import { StyleSheet, Text } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

/** Says under a field what to do about it. */
export function FieldError({ text }: { text: string }) {
  const { txtStyles } = useThemeStyles();
  return (
    <Text accessibilityRole="alert" style={[txtStyles.fs12Regular, txtStyles.txtRed, styles.error]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ error: { marginHorizontal: 16, marginTop: 4 } });

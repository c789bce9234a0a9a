import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/text/AppText';

interface FieldErrorProps {
  text: string;
  /** What is around the field gives it its margin. */
  formInput?: boolean;
}

/** Says under a field what to do about it. */
export function FieldError({ text, formInput }: FieldErrorProps) {
  return (
    <AppText
      size={12}
      tone="danger"
      accessibilityRole="alert"
      style={[styles.error, formInput && styles.inForm]}
    >
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  error: { marginHorizontal: 16, marginTop: 4 },
  inForm: { marginHorizontal: 0 },
});

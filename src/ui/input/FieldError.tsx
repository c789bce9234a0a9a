import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/text/AppText';

interface FieldErrorProps {
  text: string;
  /** Leaves out the margin at the sides, because what is around the field has one. */
  formInput?: boolean;
}

/** The message under a field that was not filled in correctly. */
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

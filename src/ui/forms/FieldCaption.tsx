import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/text/AppText';

export function FieldCaption({ text, isInvalid = false }: { text: string; isInvalid?: boolean }) {
  return (
    <AppText tone={isInvalid ? 'danger' : 'main'} style={styles.caption}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({ caption: { marginBottom: 4 } });

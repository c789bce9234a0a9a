import { StyleSheet, Text } from 'react-native';
import { useThemeStyles } from '@/ui/theme';

export function FieldCaption({ text, isInvalid = false }: { text: string; isInvalid?: boolean }) {
  const { txtStyles } = useThemeStyles();
  return (
    <Text
      style={[
        txtStyles.fs14Regular,
        isInvalid ? txtStyles.txtRed : txtStyles.txtUI1,
        styles.caption,
      ]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({ caption: { marginBottom: 4 } });

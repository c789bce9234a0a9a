import { StyleSheet, Text, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from './button/Button';
import { useThemeStyles } from './theme';

interface NotLoadedProps {
  title: string;
  /** Asks to check the connection unless something else is to be said. */
  text?: string;
  /** When it returns a promise, the button shows the work. */
  retry: () => unknown;
}

/** Stands where something could not be fetched, and offers to try once more. */
export function NotLoaded({ title, text, retry }: NotLoadedProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <View style={[styles.page, baseStyles.background]}>
      <Text
        accessibilityRole="header"
        style={[txtStyles.fs16SemiBold, txtStyles.txtUI1, txtStyles.txtCenter]}
      >
        {title}
      </Text>
      <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
        {text ?? translate('APPLICATION.CHECK_CONNECTION')}
      </Text>
      <View style={styles.button}>
        <Button size={40} color="primary" txt={translate('FILES_LIST.TRY_AGAIN')} pressed={retry} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  button: { marginTop: 16, minWidth: 160 },
});

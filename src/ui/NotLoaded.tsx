import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { Button } from './button/Button';

interface NotLoadedProps {
  title: string;
  /** Asks to check the connection by default. */
  text?: string;
  /** When it returns a promise, the button shows a spinner until that settles. */
  retry: () => unknown;
}

/** Says that something could not be loaded, and offers to try again. */
export function NotLoaded({ title, text, retry }: NotLoadedProps) {
  return (
    <View style={styles.page}>
      <AppText heading size={16} weight="semibold" center>
        {title}
      </AppText>
      <AppText tone="second" center>
        {text ?? translate('APPLICATION.CHECK_CONNECTION')}
      </AppText>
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

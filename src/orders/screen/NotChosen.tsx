import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Tells a writer that an order was closed or went to somebody else. */
export function NotChosen({ order }: { order: Order }) {
  const { baseStyles } = useThemeStyles();
  const isCanceled = order.status === 'CANCELED';
  return (
    <View style={[styles.page, baseStyles.background]}>
      <AppText heading size={16} weight="semibold" center>
        {isCanceled ? 'The customer canceled this order' : 'The customer hired another writer'}
      </AppText>
      <AppText tone="second" center>
        Your bid is closed. New orders are waiting for you among the available ones.
      </AppText>
      <Button
        size={48}
        color="primary"
        txt="See available orders"
        pressed={() => navigate('JobsList')}
        extraStyles={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  button: { marginTop: 16, minWidth: 220 },
});

import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useOrderContext } from '@/core/orders/OrderProvider';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const TITLES = {
  running: 'Placing your order…',
  refused: 'Your order is not placed yet',
  later: 'Your order is not placed yet',
  files: 'Some files of your order have not arrived yet',
};

/** How the order is getting on that the customer filled in before signing up. */
export function PlacingOrder() {
  const { placing, placeOrder } = useOrderContext();
  const { baseStyles, colors } = useThemeStyles();
  if (!placing) return null;
  const isRunning = placing === 'running';
  return (
    <View role="status" style={[styles.card, baseStyles.bgUI7]}>
      <View style={styles.texts}>
        <AppText weight="semibold">
          {TITLES[placing]}
        </AppText>
        {(placing === 'later' || placing === 'files') && (
          <AppText size={12} tone="second">
            Nothing is lost. We keep trying while the app is open.
          </AppText>
        )}
      </View>
      {isRunning ? (
        <ActivityIndicator color={colors.primary} />
      ) : (
        <Button
          size={40}
          color="primary"
          txt={translate('FILES_LIST.TRY_AGAIN')}
          pressed={placeOrder}
          extraStyles={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: 16,
    marginBottom: 4,
    padding: 16,
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 4 },
  button: { width: 'auto', minWidth: 104, paddingHorizontal: 16 },
});

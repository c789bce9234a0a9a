import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isRefusal } from '@/core/http/apiError';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';
import { type VisitorsOrder, visitorsOrders } from '@/core/orders/draft/visitorsOrders';
import { translate } from '@/core/texts';
import { useDraftNews } from '@/orderForm/form/useDraftNews';
import { openNewOrder } from '@/orderForm/openNewOrder';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const KEPT = 'Nothing is lost. We keep trying while the app is open.';

/** An order that the customer has submitted before signing in, until the server has all of it. */
export function WaitingOrder({ order }: { order: VisitorsOrder }) {
  const { id, draft, refusal, isPlaced } = order;
  const { isPlacing, placeOrder } = useOrderContext();
  const { baseStyles, colors } = useThemeStyles();
  const isBusy = isPlacing && !refusal;
  const notYet = isBusy ? 'Placing your order…' : 'Your order is not placed yet';
  const filesMissing = isBusy
    ? 'Sending your files…'
    : 'Some files of your order have not arrived yet';

  const readAgain = async () => {
    if (!refusal || !draft?.id) return;
    const isOver = await Orders.getOrder(draft.id).then(
      ({ status }) => status !== 'DRAFT',
      isRefusal,
    );
    // Another phone has placed or deleted it: the rest is done without the customer.
    if (isOver) visitorsOrders.change(id, { refusal: undefined });
  };
  useDraftNews({ readAgain });

  const review = () => {
    if (draft?.id) return navigate('OrderScreen', { id: draft.id });
    visitorsOrders.change(id, { agreed: undefined });
    void openNewOrder();
  };
  return (
    <View role="status" style={[styles.card, baseStyles.bgUI7]}>
      <View style={styles.texts}>
        <AppText weight="semibold">{isPlaced ? filesMissing : notYet}</AppText>
        {!isBusy && (
          <AppText size={12} tone="second">
            {refusal ?? KEPT}
          </AppText>
        )}
      </View>
      {isBusy ? (
        <ActivityIndicator color={colors.primary} />
      ) : (
        <Button
          size={40}
          color="primary"
          txt={refusal ? 'Review' : translate('FILES_LIST.TRY_AGAIN')}
          pressed={refusal ? review : placeOrder}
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
    marginBottom: 0,
    padding: 16,
    borderRadius: 12,
  },
  texts: { flex: 1, gap: 4 },
  button: { width: 'auto', minWidth: 104, paddingHorizontal: 16 },
});

import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { navigate } from '@/core/navigation';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';
import { visitorsOrder } from '@/core/orders/draft/visitorsOrder';
import type { DraftOrder } from '@/core/records/orderDraft';
import { translate } from '@/core/texts';
import { openNewOrder } from '@/orderForm/openNewOrder';
import { Button } from '@/ui/button/Button';
import { WeightyButton } from '@/ui/button/WeightyButton';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

type Placing = NonNullable<ReturnType<typeof useOrderContext>['placing']>;

const NOT_PLACED = 'Your order is not placed yet';
const KEPT = 'Nothing is lost. We keep trying while the app is open.';

function textsOf(placing: Placing): [title: string, text?: string] {
  switch (placing.state) {
    case 'running':
      return ['Placing your order…'];
    case 'files':
      return ['Some files of your order have not arrived yet', KEPT];
    case 'later':
      return [NOT_PLACED, KEPT];
    case 'price': {
      const [now, before] = [placing.draft?.price, visitorsOrder.value.agreed].map(
        Billing.inDollars,
      );
      return [
        `Your order costs ${now} now, not ${before}`,
        'That was the price when you submitted it. The order waits until you agree.',
      ];
    }
    default:
      return [NOT_PLACED];
  }
}

/** How the order is getting on that the customer filled in before signing up. */
export function PlacingOrder() {
  const { placing, placeOrder, takeBack } = useOrderContext();
  const { baseStyles, colors } = useThemeStyles();
  if (!placing) return null;
  const [title, text] = textsOf(placing);
  const isRefused = placing.state === 'refused';
  const review = () => {
    takeBack();
    void openNewOrder();
  };
  return (
    <View role="status" style={[styles.card, baseStyles.bgUI7]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <AppText weight="semibold">{title}</AppText>
          {text && (
            <AppText size={12} tone="second">
              {text}
            </AppText>
          )}
        </View>
        {placing.state === 'running' && <ActivityIndicator color={colors.primary} />}
        {placing.state !== 'running' && !placing.draft && (
          <Button
            size={40}
            color="primary"
            txt={isRefused ? 'Review' : translate('FILES_LIST.TRY_AGAIN')}
            pressed={isRefused ? review : () => placeOrder()}
            extraStyles={styles.button}
          />
        )}
      </View>
      {placing.draft && <WaitingDraft draft={placing.draft} />}
    </View>
  );
}

/** The customer decides about an order that could not be placed as it was. */
function WaitingDraft({ draft: { id, price } }: { draft: DraftOrder }) {
  const { placeOrder, clearOrder } = useOrderContext();
  const review = () => {
    // The draft stays in the list of drafts; only this card goes.
    clearOrder();
    if (id) navigate('OrderScreen', { id });
  };
  return (
    <View style={styles.choices}>
      <Button
        size={40}
        color="neutral9"
        txt="Review"
        pressed={review}
        extraStyles={styles.choice}
      />
      <WeightyButton
        size={40}
        color="green"
        txt={translate('DRAFT_ORDER.SUBMIT_TO_WRITERS')}
        pressed={() => placeOrder(price)}
        extraStyles={styles.choice}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, margin: 16, marginBottom: 4, padding: 16, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  button: { width: 'auto', minWidth: 104, paddingHorizontal: 16 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  choice: { width: 'auto', flexGrow: 1, flexBasis: 128 },
});

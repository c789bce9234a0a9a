import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { StyleSheet, View } from 'react-native';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { PressableScale } from '@/ui/button/PressableScale';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { useThemeStyles } from '@/ui/theme';
import { askToUndo } from './askToUndo';
import { contractMenu } from './contractMenu';

interface CustomerActionsProps {
  order: Order;
  /** Shows what the price is made of. */
  openPricing: () => void;
}

/** The next step of a contract for its customer, and all others behind the dots. */
export function CustomerActions({ order, openPricing }: CustomerActionsProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { status, contract, last_cancellation } = order;
  const canUndo = !contract?.bonus;
  const isOwnEnd = last_cancellation?.canceled_by_role_type === 'customer';

  const choices = contractMenu(order, openPricing);

  return (
    <View style={styles.row}>
      {status === 'IN_PROGRESS' && (
        <Button
          size={48}
          color="primary"
          txt={translate('RELEASE_PAYMENT.RELEASED_PAYMENT')}
          pressed={() => navigate('OrderReleasePaymentScreen', { order })}
          extraStyles={styles.button}
        />
      )}
      {canUndo && status === 'CANCELED' && isOwnEnd && (
        <Button
          size={48}
          color="neutral7"
          icon="undoCancel"
          txt={translate('ORDER_CANCELED.UNDO_CANCEL')}
          pressed={() => askToUndo(order, 'cancel')}
          extraStyles={styles.button}
        />
      )}
      {canUndo && status === 'COMPLETED' && (
        <Button
          size={48}
          color="neutral7"
          icon="undoCancel"
          txt={translate('RELEASE_PAYMENT.UNDO_COMPLETE')}
          pressed={() => askToUndo(order, 'complete')}
          extraStyles={styles.button}
        />
      )}
      {choices.length > 0 && (
        <PressableScale
          accessibilityLabel="More actions"
          handlePress={() => chooseAction(choices)}
          style={[baseStyles.releasePaymentMoreBtn, styles.more]}
        >
          <Ellipsis size={20} color={colors.ui1} />
        </PressableScale>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
  more: { marginLeft: 'auto', borderRadius: 8 },
});

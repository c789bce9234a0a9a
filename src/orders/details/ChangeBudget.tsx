import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { changeOrder } from '@/core/orders/changeOrder';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { EstimatedBudgetInput } from './EstimatedBudgetInput';

interface ChangeBudgetProps {
  order: Order;
  changed: (price: number) => void;
  close: () => void;
}

/** Proposes another price for an order in bidding. */
export function ChangeBudget({ order: { id, price }, changed, close }: ChangeBudgetProps) {
  const { baseStyles } = useThemeStyles();
  const [budget, setBudget] = useState(price ? Billing.unAmount(price).toFixed(2) : '');

  const change = async () => {
    try {
      const wanted = Billing.toAmount(budget);
      const reply = await changeOrder(
        id,
        () => Orders.updateManualPrice(id, { price: wanted }),
        (order) => order.price === wanted,
      );
      changed(reply.price);
      close();
    } catch (failure) {
      handleError(failure);
    }
  };

  return (
    <View style={styles.sheet}>
      <View style={[styles.head, baseStyles.borderBottomUI6]}>
        <AppText heading size={16} weight="semibold" style={styles.fill}>
          {translate('DRAFT_ORDER.ESTIMATED_BUDGET')}:
        </AppText>
        <SquareButton icon={svgList.close} label="Close" pressed={close} />
      </View>
      <EstimatedBudgetInput value={budget} onChangeText={setBudget} border noInfoBut />
      <Button
        size={48}
        color="primary"
        txt={translate('DRAFT_ORDER.CHANGE_BUDGET')}
        pressed={change}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: 291, paddingHorizontal: 16, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', paddingBottom: 8 },
  fill: { flex: 1 },
});

import { StyleSheet, View } from 'react-native';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { MoneyRow } from '@/ui/MoneyRow';
import { AppText } from '@/ui/text/AppText';

interface PriceIncludesProps {
  order: Order;
  close: () => void;
}

/** What the total of a contract is made of. */
export function PriceIncludes({ order, close }: PriceIncludesProps) {
  const { contract, order_price, vas_features } = order;
  const { total = 0, added_funds = 0, added_quantity_price = 0 } = contract ?? {};
  return (
    <View style={styles.sheet}>
      <AppText heading size={16} weight="semibold">
        {translate('RELEASE_PAYMENT.PRICING_INCLUDES')}
      </AppText>
      <MoneyRow
        size={18}
        tone="main"
        label={`${translate('RELEASE_PAYMENT.CONTRACT_TOTAL')}:`}
        cents={total}
      />
      <MoneyRow label={`${translate('RELEASE_PAYMENT.ORDER_PRICE')}:`} cents={order_price ?? 0} />
      {vas_features?.map(({ id, name, value }) => (
        <MoneyRow key={id} label={name} cents={value} />
      ))}
      {added_funds > 0 && (
        <MoneyRow label={`${translate('RELEASE_PAYMENT.ADDED_FUNDS')}:`} cents={added_funds} />
      )}
      {added_quantity_price > 0 && (
        <MoneyRow
          label={`${translate('RELEASE_PAYMENT.ADDITIONAL_PAGES')}:`}
          cents={added_quantity_price}
        />
      )}
      <Button size={48} color="green" txt={translate('GOT_IT')} pressed={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
});

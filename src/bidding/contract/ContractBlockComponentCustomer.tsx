import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { accountDate } from '@/core/profile/accountDate';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { ContractReview } from '../review/ContractReview';
import { ContractCard } from './ContractCard';
import { CustomerActions } from './CustomerActions';
import { Bonus, Figure } from './Figure';
import { NONE, released } from './figures';
import { PriceIncludes } from './PriceIncludes';

/** What a customer's contract costs, how far it is paid, and what can be done with it. */
export function ContractBlockComponentCustomer({ order }: { order: Order }) {
  const { contract, locked } = order;
  const pricing = useRef<SheetHandle>(null);
  const dateOf = (date: 'created' | 'completed_date') =>
    contract ? accountDate(contract[date]) : NONE;
  return (
    <View style={styles.block}>
      <AppText heading size={16} weight="semibold">
        Contract details
      </AppText>
      <ContractCard
        order={order}
        worth={
          <Figure size={16} label={translate('RELEASE_PAYMENT.CONTRACT_TOTAL')}>
            {contract ? Billing.inDollars(contract.total) : NONE}
            <Bonus size={16} cents={contract?.bonus} />
          </Figure>
        }
        started={dateOf('created')}
        ended={dateOf('completed_date')}
      >
        <View style={styles.apart}>
          <Figure label={translate('RELEASE_PAYMENT.RELEASED')}>{released(contract)}</Figure>
          <Figure label={translate('RELEASE_PAYMENT.BALANCE')}>
            {contract ? Billing.inDollars(contract.remaining) : NONE}
          </Figure>
        </View>
      </ContractCard>
      {!locked && <CustomerActions order={order} openPricing={() => pricing.current?.present()} />}
      <ContractReview order={order} />
      <AppBottomSheet bottomSheetRef={pricing}>
        <PriceIncludes order={order} close={() => pricing.current?.dismiss()} />
      </AppBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  apart: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});

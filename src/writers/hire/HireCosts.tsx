import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import type { HirePreview } from '@/core/records/bid';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { MoneyRow } from '@/ui/MoneyRow';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const COVERED =
  'The total amount will be debited from your Account balance and transfered to Escrow. You will release these funds to the writer upon the completion of the contract.';
const SHORT = 'Please deposit funds into your Account.';

interface HireCostsProps {
  preview: HirePreview;
  addFunds: () => void;
}

/** The contract's total against the balance. */
export function HireCosts({ preview, addFunds }: HireCostsProps) {
  const { baseStyles } = useThemeStyles();
  const { status: isCovered, contract_total_amount: total } = preview;
  return (
    <BottomSheetScrollView style={styles.fill} contentContainerStyle={styles.costs}>
      <View style={styles.row}>
        <View accessible style={styles.fill}>
          <AppText tone="second">Contract total is:</AppText>
          <AppText size={24} weight="semibold">
            {Billing.inDollars(total)}
          </AppText>
        </View>
        {!isCovered && (
          <Button
            size={32}
            color="primary"
            txt={translate('PAYMENT_BAR.ADD_FUNDS')}
            pressed={addFunds}
            extraStyles={styles.addFunds}
          />
        )}
      </View>
      <View style={[styles.line, baseStyles.bgUI6]} />
      {!isCovered && (
        <MoneyRow label="Insufficient funds:" cents={preview.amount_to_deposit} tone="danger" />
      )}
      <MoneyRow label="Your Account balance:" cents={preview.customer_balance} />
      <AppText size={12} tone="second">
        {isCovered ? COVERED : SHORT}
      </AppText>
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  costs: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  addFunds: { width: '40%' },
  line: { height: 1 },
});

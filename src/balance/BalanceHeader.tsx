import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { useBalance } from '@/core/billing/useBalance';
import { navigate } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';

/** The balance, and a button that opens the payout accounts. */
export function BalanceHeader() {
  const { balance } = useBalance();
  return (
    <View style={styles.header}>
      <View style={styles.balance}>
        <AppText tone="second">{translate('ADD_FUNDS.BALANCE')}:</AppText>
        <AppText size={20} weight="bold">
          {Billing.inDollars(balance)}
        </AppText>
      </View>
      <Button
        size={48}
        color="neutral7"
        textSize={14}
        txt={translate('ADD_FUNDS.PAYMENT_ACCOUNTS')}
        pressed={() => navigate('PaymentAccountList')}
        extraStyles={styles.accounts}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The button goes below a large balance.
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, padding: 16 },
  balance: { flexGrow: 1 },
  accounts: { flexGrow: 1.3, width: 'auto', paddingHorizontal: 12 },
});

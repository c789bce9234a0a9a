import { StyleSheet, View } from 'react-native';
import type { PaymentAccount } from '@/core/records/billing';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { MoneyState } from '../cards/MoneyState';
import { BillingDetails } from './BillingDetails';
import { Requirements } from './Requirements';

/**
 * Stands above the documents of an account: its billing information, and which documents prove it.
 */
export function AccountHeader({ account }: { account: PaymentAccount }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.card, baseStyles.bgUI7]}>
      <View style={styles.title}>
        <AppText heading size={16} weight="semibold" style={styles.name}>
          {account.system_title}
        </AppText>
        <MoneyState of="account" state={account.state} title={account.state_title} />
      </View>
      <BillingDetails account={account} />
      <Requirements account={account} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16, padding: 16, borderRadius: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 12 },
  name: { flex: 1 },
});

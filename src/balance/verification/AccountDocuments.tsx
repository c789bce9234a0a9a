import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { uploadTargets } from '@/core/files/uploadTarget';
import type { PaymentAccount } from '@/core/records/billing';
import type { OrderFile } from '@/core/records/file';
import { FilesList } from '@/files/list/FilesList';
import { useThemeStyles } from '@/ui/theme';
import { AccountHeader } from './AccountHeader';

/** The documents that prove an account, and a button to add more. */
export function AccountDocuments({ account }: { account: PaymentAccount }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.screen, baseStyles.background]}>
      <FilesList
        type="pk"
        newActions
        listHeader={<AccountHeader account={account} />}
        filesListProps={Billing.getVerificationFiles<OrderFile>(account.id)}
        filesObject={uploadTargets.payoutDocuments(account.id)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

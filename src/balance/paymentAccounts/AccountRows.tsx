import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/ui/lists/PagedList';
import { PaymentAccountCard } from './PaymentAccountCard';
import type { usePaymentAccounts } from './usePaymentAccounts';

interface AccountRowsProps {
  accounts: ReturnType<typeof usePaymentAccounts>;
  /** Stands in the place of the accounts while there are none. */
  empty: ReactElement;
}

export function AccountRows({ accounts, empty }: AccountRowsProps) {
  const { setPrimary, deleteAccount } = accounts;
  return (
    <PagedList
      list={accounts}
      failed="Your accounts could not be loaded"
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <PaymentAccountCard
            item={item}
            setPrimary={(account) => void setPrimary(account)}
            deleteAccount={(account) => void deleteAccount(account)}
          />
        </View>
      )}
      ListEmptyComponent={empty}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 4 },
  row: { paddingHorizontal: 16, paddingBottom: 8 },
});

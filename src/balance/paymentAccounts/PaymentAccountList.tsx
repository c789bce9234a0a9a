import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ViewApplicationButton } from '@/auth/application/ViewApplicationButton';
import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import { ListNoItems } from '@/ui/illustrations/ListNoItems';
import { FooterLoader } from '@/ui/lists/FooterLoader';
import { ListRefresh } from '@/ui/lists/ListRefresh';
import { useParams } from '@/ui/navigation/routes';
import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { offer } from '@/ui/sheet/offer';
import { useThemeStyles } from '@/ui/theme';
import { AddNewOptionsButton } from './AddNewOptionsButton';
import { PaymentAccountCard } from './PaymentAccountCard';
import { PaymentLimits } from './PaymentLimits';
import { usePaymentAccounts } from './usePaymentAccounts';

const LIMITS_HEIGHT = 340;

/** The accounts to which the user's money is paid out. */
export default function PaymentAccountList() {
  const { applicant, sectionTitle = '' } = useParams<'PaymentAccountList'>() ?? {};
  const { baseStyles } = useThemeStyles();
  const [isCustomer] = useState(() => Auth.isCustomer);
  const limits = useRef<SheetHandle>(null);
  const { accounts, canAdd, types, load, setPrimary, deletePA, ...paged } = usePaymentAccounts();

  const addAccountActionSheet = () =>
    types.whenRead((held) =>
      offer(
        held.map((account) => ({
          text: account.title,
          choose: () =>
            navigate('CheckUserPasswordScreen', { type: 'add_payment_account', account }),
        })),
      ),
    );

  const isFocused = useIsFocused();
  const enter = useEffectEvent(() => void load());
  useEffect(() => {
    if (isFocused) enter();
  }, [isFocused]);

  if (paged.hasFailed) return <NotLoaded title="Your accounts could not be loaded" retry={load} />;
  if (!accounts) return <ScreenLoading />;
  return (
    <View style={[styles.screen, baseStyles.background, !applicant && styles.top]}>
      {applicant && <ViewApplicationButton title={sectionTitle} />}
      {canAdd && (
        <AddNewOptionsButton
          optionPress={() => types.whenRead(() => limits.current?.present())}
          addNewPress={addAccountActionSheet}
        />
      )}
      <FlatList
        contentContainerStyle={styles.list}
        data={accounts}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <PaymentAccountCard
            item={item}
            setPrimary={(account) => void setPrimary(account)}
            deleteAccount={(account) => void deletePA(account)}
          />
        )}
        ListEmptyComponent={
          isCustomer ? (
            <ListNoItems
              type="transactions"
              text1="TRANSACTION.HAVE_NO_PAYMENTS_METHOD"
              text2="TRANSACTION.ONCE_YOU_REQUEST"
            />
          ) : (
            <ListNoItems
              type="transactions"
              text1="TRANSACTION.NO_FOUND_PAYMENTS"
              addButton={canAdd}
              buttonText="TRANSACTION.ADD_NEW"
              addButtonAction={() => void addAccountActionSheet()}
            />
          )
        }
        ListFooterComponent={paged.isLoadingMore ? <FooterLoader /> : null}
        onEndReached={() => void paged.loadMore()}
        onEndReachedThreshold={0.5}
        refreshControl={<ListRefresh refresh={load} />}
      />
      <AppBottomSheet bottomSheetRef={limits} snap={LIMITS_HEIGHT}>
        <PaymentLimits types={types.types} close={() => limits.current?.dismiss()} />
      </AppBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The application's strip brings a margin of its own.
  top: { paddingTop: 12 },
  list: { flexGrow: 1, gap: 8, paddingBottom: 12, paddingHorizontal: 16 },
});

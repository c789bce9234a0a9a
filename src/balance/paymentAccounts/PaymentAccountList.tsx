import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackToApplication } from '@/auth/application/BackToApplication';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import { EmptyList } from '@/ui/illustrations/EmptyList';
import { useParams } from '@/ui/navigation/routes';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { useThemeStyles } from '@/ui/theme';
import { AccountListButtons } from './AccountListButtons';
import { AccountRows } from './AccountRows';
import { PaymentLimits } from './PaymentLimits';
import { usePaymentAccounts } from './usePaymentAccounts';

const LIMITS_HEIGHT = 340;

/** The accounts to which the user's money is paid out. */
export default function PaymentAccountList() {
  const { applicant, sectionTitle = '' } = useParams<'PaymentAccountList'>() ?? {};
  const { baseStyles } = useThemeStyles();
  const { isCustomer } = useUser();
  const limits = useRef<SheetHandle>(null);
  const accounts = usePaymentAccounts();
  const { canAdd, types } = accounts;

  const addAccountActionSheet = () =>
    types.whenRead((held) =>
      chooseAction(
        held.map((account) => ({
          text: account.title,
          choose: () =>
            navigate('CheckUserPasswordScreen', { type: 'add_payment_account', account }),
        })),
      ),
    );

  return (
    <View style={[styles.screen, baseStyles.background, !applicant && styles.top]}>
      {applicant && <BackToApplication title={sectionTitle} />}
      {canAdd && (
        <AccountListButtons
          optionPress={() => types.whenRead(() => limits.current?.present())}
          addNewPress={addAccountActionSheet}
        />
      )}
      <AccountRows
        accounts={accounts}
        empty={
          isCustomer ? (
            <EmptyList
              type="transactions"
              text1="TRANSACTION.HAVE_NO_PAYMENTS_METHOD"
              text2="TRANSACTION.ONCE_YOU_REQUEST"
            />
          ) : (
            <EmptyList
              type="transactions"
              text1="TRANSACTION.NO_FOUND_PAYMENTS"
              addButton={canAdd}
              buttonText="TRANSACTION.ADD_NEW"
              addButtonAction={() => void addAccountActionSheet()}
            />
          )
        }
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
});

import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, Text, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { PaymentAccount } from '@/core/records/billing';
import { type TextKey, translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { Pressable } from '@/ui/button/Pressable';
import { chooseAction } from '@/ui/sheet/chooseAction';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { MoneyState } from '../cards/MoneyState';
import { shownInfo } from '../shownInfo';
import { type AccountAction, accountActions } from './accountActions';

const ACTION_NAMES: Record<AccountAction, TextKey> = {
  setPrimary: 'PAYMENT_BAR.SET_AS_PRIMARY',
  verify: 'PAYMENT_BAR.ACCOUNT_VERIFICATION',
  edit: 'PAYMENT_BAR.EDIT_ACCOUNT_INFO',
  delete: 'PAYMENT_BAR.DELETE_ACCOUNT',
};

type EditRoute = 'BankCardInfo' | 'MPesaInfo' | 'BankAccountInfo' | 'PayoneerInfo' | 'PayPalInfo';

const EDIT_ROUTES = new Map<string, EditRoute>([
  ['bank_card', 'BankCardInfo'],
  ['m_pesa', 'MPesaInfo'],
  ['bank_account', 'BankAccountInfo'],
  ['payoneer', 'PayoneerInfo'],
  ['payoneer_as', 'PayoneerInfo'],
  ['paypal', 'PayPalInfo'],
]);

interface PaymentAccountCardProps {
  item: PaymentAccount;
  setPrimary: (account: PaymentAccount) => void;
  deleteAccount: (account: PaymentAccount) => void;
}

/** A payout account; a press offers what may be done with it. */
export function PaymentAccountCard({ item, setPrimary, deleteAccount }: PaymentAccountCardProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const { isCustomer } = useUser();
  const actions = accountActions(item, isCustomer);

  const editInfo = () => {
    const route = EDIT_ROUTES.get(item.system_name);
    if (route) navigate(route, { account: item, edit: true });
  };
  const remove = () => {
    // The server decides about a customer's accounts, except for those under review.
    const isAsked = isCustomer && item.state !== 'pending';
    if (isAsked || item.actions.can_delete) deleteAccount(item);
    else showAlert('Sorry, you can not delete this account');
  };
  const edit = () => {
    if (item.actions.can_edit) editInfo();
    else showAlert('Sorry, you can not edit this account');
  };
  const acts: Record<AccountAction, () => void> = {
    setPrimary: () => setPrimary(item),
    verify: () => navigate('PaymentAccountDetails', { account: item }),
    edit,
    delete: remove,
  };
  const paymentAccountActionSheet = () =>
    chooseAction(
      actions.map((action) => ({
        text: translate(ACTION_NAMES[action]),
        choose: acts[action],
        destructive: action === 'delete',
      })),
    );

  const title = (
    <AppText weight="semibold" tone="inherit">
      {item.system_title}
    </AppText>
  );
  const canPress = actions.length > 0;
  return (
    <Pressable
      accessibilityRole={canPress ? 'button' : undefined}
      disabled={!canPress}
      onPress={paymentAccountActionSheet}
      style={({ pressed }) => [styles.card, baseStyles.bgUI7, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        {isCustomer ? (
          <>
            <Text allowFontScaling={false} style={txtStyles.txtUI1}>
              {title}
            </Text>
            <AppText>{shownInfo(item)}</AppText>
          </>
        ) : (
          <>
            <AppText>
              {title} {shownInfo(item)}
            </AppText>
            <View style={styles.badges}>
              <MoneyState of="account" state={item.state} title={item.state_title} />
              {item.primary && (
                <>
                  <View style={baseStyles.orderCardDivider} />
                  <View style={[styles.primary, baseStyles.brUIPrimary]}>
                    <AppText size={12} weight="semibold" tone="primary">
                      Primary
                    </AppText>
                  </View>
                </>
              )}
            </View>
          </>
        )}
      </View>
      {canPress && !item.primary && <ChevronRight size={20} strokeWidth={1.5} color={colors.ui3} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    padding: 16,
    borderRadius: 12,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 8 },
  badges: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  primary: { paddingHorizontal: 10, borderRadius: 12, borderWidth: 1 },
});

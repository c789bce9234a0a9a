import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { useMoneyMoves } from '@/core/billing/useMoneyMoves';
import { useUser } from '@/core/contexts/user';
import { handleError } from '@/core/failures/errorHandler';
import { useFrames } from '@/core/live/useFrames';
import { logged } from '@/core/log';
import { navigate } from '@/core/navigation';
import { Profile } from '@/core/profile';
import { accountDate } from '@/core/profile/accountDate';
import { translate } from '@/core/texts';
import { FileDownload } from '@/files/local/FileDownload';
import { Button } from '@/ui/button/Button';
import { Pressable } from '@/ui/button/Pressable';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { useParams } from '@/ui/navigation/routes';
import { AppText } from '@/ui/text/AppText';
import { capitalized } from '@/ui/text/capitalized';
import { formColumn, useThemeStyles } from '@/ui/theme';
import { moneyTone, signedMoney } from './cards/moneyLook';
import { MoneyState } from './cards/MoneyState';

/** All about one transaction, with the way to the order that it belongs to. */
export default function TransactionDetails() {
  const { item: opened } = useParams<'TransactionDetailsScreen'>();
  const [item, setItem] = useState(opened);
  const { id, description, state, reason, tips, order, descriptor } = item;
  const { baseStyles } = useThemeStyles();
  const { isCustomer } = useUser();
  const [isLoading, setLoading] = useState(false);

  const readAgain = () =>
    void Billing.latest('transactions').then(
      (latest) => setItem((shown) => latest.find((row) => row.id === shown.id) ?? shown),
      logged('Read a transaction again'),
    );
  // A pending transaction may end while it is shown. A failed deposit does not change the balance.
  useMoneyMoves(readAgain);
  useFrames('deposit_callback', readAgain);

  const getReceipt = async () => {
    setLoading(true);
    try {
      const receipt = await Billing.getReceipt(id);
      if (receipt) await FileDownload.download(receipt.link, `/receipt-${id}.pdf`, setLoading);
    } catch (failure) {
      handleError(failure);
    }
    setLoading(false);
  };
  const openOrder = () => order && navigate('OrderScreen', { id: order.order_id });

  return (
    <ScrollView style={baseStyles.background} contentContainerStyle={[styles.page, formColumn]}>
      <LoadingOverlay shown={isLoading} />
      <View style={[styles.card, styles.summary, baseStyles.bgUI7]}>
        <AppText weight="bold" center>
          {description}
        </AppText>
        <AppText size={30} weight="bold" tone={moneyTone(item)} center>
          {signedMoney(item)}
        </AppText>
        <AppText tone="second" center>
          {translate('RELEASE_PAYMENT.BALANCE')}: {Billing.inDollars(item.balance)}
        </AppText>
      </View>

      <View style={[styles.card, baseStyles.bgUI7]}>
        <Row label={translate('TRANSACTION.STATE')}>
          <View style={styles.state}>
            <MoneyState of="transaction" state={state} />
            {state === 'error' && reason && (
              <AppText weight="bold" style={styles.value}>
                {reason}
              </AppText>
            )}
          </View>
        </Row>
        {tips ? (
          <AppText size={12} tone="second" style={styles.tips}>
            ({tips})
          </AppText>
        ) : null}
        <Row label={translate('TRANSACTION.TYPE')}>{capitalized(item.transaction_type)}</Row>
        <Row label={translate('TRANSACTION.DETAILS_DATE')}>{moment(item.date)}</Row>
        <Row label="ID">{id}</Row>
        {order && (
          <Pressable accessibilityRole="link" onPress={openOrder}>
            <Row label={translate('TRANSACTION.ORDER')} isLink>
              {order.order_id}
            </Row>
          </Pressable>
        )}
        {descriptor ? <Row label={translate('TRANSACTION.DESCRIPTOR')}>{descriptor}</Row> : null}
      </View>

      <View style={[styles.card, baseStyles.bgUI7]}>
        <AppText tone="second">{translate('TRANSACTION.DETAILS_DESCRIPTION')}:</AppText>
        <AppText>{description}</AppText>
      </View>

      {isCustomer && item.can_get_receipt && (
        <Button
          size={48}
          color="neutral7"
          txt={translate('TRANSACTION.GET_RECEIPT')}
          pressed={() => void getReceipt()}
        />
      )}
    </ScrollView>
  );
}

/** The day of the week stands only beside the 24-hour clock, where there is room for it. */
const moment = (date: string) =>
  accountDate(date, Profile.timeFormat === '12' ? 'MMM Do' : 'dddd, MMM Do');

function Row({
  label,
  isLink,
  children,
}: {
  label: string;
  isLink?: boolean;
  children: ReactNode;
}) {
  const isText = typeof children !== 'object';
  return (
    <View style={styles.row}>
      <AppText tone="second">{label}:</AppText>
      {isText ? (
        <AppText weight="bold" tone={isLink ? 'primary' : 'main'} style={styles.value}>
          {children}
        </AppText>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  card: { padding: 16, gap: 12, borderRadius: 12 },
  summary: { alignItems: 'center', gap: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  value: { flexShrink: 1, textAlign: 'right' },
  state: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
  },
  tips: { marginTop: -4, textAlign: 'right' },
});

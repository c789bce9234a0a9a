import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { useUser } from '@/core/contexts/user';
import { handleError } from '@/core/failures/errorHandler';
import { showFlash } from '@/core/failures/flash';
import { isRefusal } from '@/core/http/apiError';
import { useFrames } from '@/core/live/useFrames';
import { navigate, returnTo } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { isPreview, type StartedContract } from '@/core/orders/hire/hireBy';
import { startContract } from '@/core/orders/hire/startContract';
import type { HirePreview, OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { sendEvent } from '@/core/tracking/sendEvent';
import { showAlert } from '@/platform/screen/alert';
import { Avatar } from '@/ui/avatar/Avatar';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { SquareButton } from '@/ui/button/SquareButton';
import { svgList } from '@/ui/icons';
import type { useRecord } from '@/ui/reading/useRecord';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { HireCosts } from './HireCosts';

interface HireOfferProps {
  /** The present costs of this hire, as the server reports them. */
  offer: ReturnType<typeof useRecord<HirePreview>>;
  bid: OrderBid;
  order: Order;
  /**
   * Gets the contract that has started, and the total that was agreed to; nothing when the sheet is
   * left without one.
   */
  closeModal: (hired?: StartedContract, agreed?: number) => void;
}

/**
 * Shows what the hire costs and what is on the balance, with a button to hire the writer and, if
 * the balance is too small, one to add funds.
 */
export function HireOffer({ offer, bid, order, closeModal }: HireOfferProps) {
  const { record: costs, failure, load, take } = offer;
  const { colors } = useThemeStyles();
  const { user } = useUser();
  const [step, setStep] = useState<'asked' | 'hiring' | 'over'>('asked');
  const { executor: writer } = bid;
  const title = translate('ORDER_BIDDING_ITEM.HIRE_WRITER');

  const closeFor = (why: string) => {
    if (step !== 'asked') return;
    setStep('over');
    showFlash(why, 'warning');
    closeModal();
  };
  const isRefused = step === 'asked' && failure !== undefined && (!costs || isRefusal(failure));
  const endRefused = useEffectEvent(() => {
    handleError(failure);
    closeModal();
  });
  useEffect(() => {
    if (isRefused) endRefused();
  }, [isRefused]);
  useFrames('order', ({ object }) => {
    if (object?.id !== order.id || !object.status || object.status === 'BIDDING') return;
    // It may be this sheet's writer, hired on another phone or by a request whose reply was lost.
    const hired = object.executor?.nickname ?? 'A writer';
    const isHired = object.status === 'IN_PROGRESS';
    closeFor(isHired ? `${hired} has been hired for this order` : 'This order has been closed');
  });
  useFrames('bid', ({ event, object }) => {
    if (event !== 'edit' || object?.id !== bid.id) return;
    // The writer may have changed the price.
    if (!object.status || object.status === 'OPENED') return void load();
    const isCanceled = object.cancel_status === 'BID_CANCELED';
    closeFor(isCanceled ? 'The writer has canceled this bid' : 'This bid is no longer open');
  });
  // The balance has changed, for example by a late deposit or a payment on another phone.
  useFrames('wallet', () => void load());

  const depositHire = ({ amount_to_deposit, contract_total_amount: price }: HirePreview) => {
    closeModal();
    const amount = Billing.unAmount(amount_to_deposit);
    // After the deposit, the hire uses the price seen here, which an invitation's bid may lack.
    const seen = { ...bid, bid: null, price };
    navigate('AmountScreen', { amount, type: 'bid', order: order.id, bid: seen });
    sendEvent('deposit_hire', {
      customer_id: String(user?.id),
      user_status: String(user?.state),
      button_text: 'Add funds',
      order_id: order.id,
    });
  };

  const hireWriter = async (agreed: HirePreview) => {
    setStep('hiring');
    try {
      const reply = await startContract(bid, order, agreed);
      if (isPreview(reply)) {
        setStep('asked');
        take(reply);
        return showAlert('The price has changed', 'Please look at the new costs before you hire.');
      }
      closeModal(reply, agreed.contract_total_amount);
    } catch (failure) {
      handleError(failure);
      // If a writer was hired or the order was closed, the order is shown. If the bid was canceled,
      // `load` is refused, which closes the sheet.
      const reading = Orders.getOrder(order.id).catch(() => undefined);
      setStep('asked');
      const [now] = await Promise.all([reading, load()]);
      if (!now || now.status === 'BIDDING') return;
      closeModal();
      returnTo('OrderScreen', { id: order.id });
    }
  };

  return (
    <View style={styles.sheet}>
      <View style={styles.row}>
        <AppText heading size={16} weight="semibold" style={styles.fill}>
          {title}:
        </AppText>
        <SquareButton icon={svgList.close} label="Close" pressed={() => closeModal()} />
      </View>
      <View style={styles.row}>
        <Avatar
          size={50}
          source={writer.avatar}
          name={writer.nickname || String(writer.id)}
          online={writer.is_online}
        />
        <View style={styles.fill}>
          <AppText size={16} weight="semibold" lines={1}>
            {writer.nickname}
          </AppText>
          <AppText size={12} tone="second">
            {translate('WRITERS.EXPERT')}
          </AppText>
        </View>
      </View>
      {costs ? (
        <>
          <HireCosts preview={costs} addFunds={() => depositHire(costs)} />
          <ReadFirstButton
            size={48}
            color="green"
            icon="userAdd"
            txt={title}
            about={costs.contract_total_amount}
            disabled={!costs.status}
            loading={step === 'hiring'}
            pressed={() => void hireWriter(costs)}
          />
        </>
      ) : (
        <View style={styles.loading}>
          <ActivityIndicator color={colors.primary} accessibilityLabel="Loading" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingHorizontal: 16, paddingBottom: 24, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

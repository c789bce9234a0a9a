import { useEffect, useRef } from 'react';
import { returnTo } from '@/core/navigation';
import { Orders } from '@/core/orders';
import type { StartedContract } from '@/core/orders/hire/hireBy';
import { startedText } from '@/core/orders/hire/startedText';
import type { HireResult, OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';
import { useRecord } from '@/ui/reading/useRecord';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { HireOffer } from './HireOffer';

const HEIGHT = 450;

const openOrder = ({ order: id }: HireResult) => returnTo('OrderScreen', { id });

interface HireSheetProps {
  /** The bid to hire by, with its writer as `executor`. */
  bid: OrderBid;
  order: Order;
  /** The contract has started; the customer is told so. */
  hired: (result: HireResult) => void;
  /** The sheet has gone, with or without a contract; its host stops drawing it. */
  closed: () => void;
  /** Runs when the customer closes the message about the new contract. */
  open?: (result: HireResult) => void;
}

/** Opens as soon as it is drawn, asks what the hire would cost and carries it out. */
export function HireSheet({ bid, order, hired, closed, open = openOrder }: HireSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  const offer = useRecord(() => Orders.getApproveData(bid.id), { isQuiet: true });
  useEffect(() => sheet.current?.present(), []);

  const closeModal = (result?: StartedContract, agreed?: number) => {
    sheet.current?.dismiss();
    if (!result) return;
    hired(result);
    showAlert(`${translate('ORDER_BIDDING_ITEM.THANK_YOU')}!`, startedText(result, agreed), [
      { text: translate('ORDER_BIDDING_ITEM.GOT_IT'), onPress: () => open(result) },
    ]);
  };

  return (
    <AppBottomSheet bottomSheetRef={sheet} snap={HEIGHT} onDismiss={closed}>
      <HireOffer offer={offer} bid={bid} order={order} closeModal={closeModal} />
    </AppBottomSheet>
  );
}

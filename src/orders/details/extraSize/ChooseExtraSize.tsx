import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { isSameSize } from '@/core/orders/size/isSameSize';
import { oneDecimal } from '@/core/orders/size/oneDecimal';
import { sizeLabel } from '@/core/orders/size/sizeLabel';
import type { FundsCheck } from '@/core/records/contract';
import type { QuantityTypeKey } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { SizeStepper } from '@/ui/size/SizeStepper';
import { AppText } from '@/ui/text/AppText';
import { addedText, addedTo, presentSize, steppedSize, pageWordsOf } from './extraSize';
import { sendSizeChosen } from './extraSizeTracking';
import { PriceLine } from './PriceLine';
import { useExtraPrice } from './useExtraPrice';

/** The added size that the customer is about to buy, with its price and the checked balance. */
export interface ExtraSize {
  /** In the unit of the assignment type. */
  added: number;
  /** The same in words. */
  text: string;
  /** Cents. */
  price: number;
  funds: FundsCheck;
  /** The size of the order that this comes on top of. */
  former: number;
}

interface ChooseExtraSizeProps {
  order: Order;
  type?: QuantityTypeKey;
  close: () => void;
  /** Called when a size is chosen, which is then paid in the next sheet. */
  chosen: (extra: ExtraSize) => void;
}

/** Adds pages, slides or tasks to an order that a writer works on. */
export function ChooseExtraSize({ order, type, close, chosen }: ChooseExtraSizeProps) {
  const pageWords = pageWordsOf(Constants.directoryValue?.spaces, order);
  const [size, setSize] = useState(() => presentSize(order, type, pageWords));
  const isUnchanged = isSameSize(size, order.quantity);
  const unit = sizeLabel(type, false);
  const { quote, canAgree, isPriced, hasFailed, askAgain } = useExtraPrice(order, size);

  const confirm = async () => {
    if (isUnchanged) return close();
    if (!quote) return;
    const { price } = quote;
    const text = addedText(order, type, size, pageWords);
    sendSizeChosen(order, quote);
    try {
      const funds = await Orders.checkQuantity(order.id, { amount: price });
      if (!funds) return;
      chosen({ added: addedTo(order, size), text, price, funds, former: order.quantity });
    } catch (failure) {
      handleError(failure);
    }
  };

  return (
    <View style={styles.sheet}>
      <AppText heading size={16} weight="semibold">
        {translate('DRAFT_ORDER.ASSIGNMENT_SIZE')}
      </AppText>
      <SizeStepper
        label={unit && `${unit}:`}
        value={oneDecimal(size)}
        canHold
        isLeast={isUnchanged}
        step={(by, repeats) =>
          setSize((latest) => steppedSize(latest, order.quantity, by, repeats))
        }
      />
      {type === 'pages' && (
        <AppText tone="second" center>
          {Math.round(size * pageWords)} Words
        </AppText>
      )}
      <View style={styles.price}>
        {!isUnchanged && (
          <PriceLine price={quote?.price} retry={hasFailed ? askAgain : undefined} />
        )}
      </View>
      <Button
        size={48}
        color="green"
        txt="Confirm & Pay"
        disabled={isUnchanged ? !isPriced : !canAgree}
        pressed={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 16, gap: 10 },
  price: { height: 32 },
});

import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import { hireBy, isPreview } from '@/core/orders/hire/hireBy';
import { startedText } from '@/core/orders/hire/startedText';
import type { HireResult } from '@/core/records/bid';
import { showAlert } from '@/platform/screen/alert';
import type { OrderScreenParams } from '../params';

export interface HireAtOnceProps {
  orderId: number;
  /** A bid, or the invitation that it answered. */
  bid: NonNullable<OrderScreenParams['bid']>;
  /** Called without a result when the price has changed and the customer has to decide again. */
  started: (result?: HireResult) => void;
}

/** Hires the writer whose price has just been deposited. */
export function useHireAtOnce({ orderId, bid, started }: HireAtOnceProps) {
  const navigation = useNavigation();

  const hire = useEffectEvent(async () => {
    navigation.setOptions({ title: '' });
    try {
      const { id: bidId, price: agreed } = bid.bid ?? bid;
      const reply = await hireBy({ orderId, bidId, writerId: bid.executor.id, agreed });
      // The writer may have raised the price while the deposit was under way.
      if (isPreview(reply)) {
        started();
        return showAlert('The price has changed', 'Please look at the new costs before you hire.');
      }
      appEvents.emit('orders:OPENED');
      started(reply);
      showAlert('Thank you!', startedText(reply, agreed), [{ text: 'Got It' }]);
    } catch (failure) {
      handleError(failure);
      navigate('OrdersList');
    }
  });
  useEffect(() => void hire(), []);
}

import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import type { HireResult } from '@/core/records/bid';
import { showAlert } from '@/platform/alert';
import { Orders } from '@/core/orders';
import type { OrderScreenParams } from '../routes';

export interface HireAtOnceProps {
  /** A bid, or the invitation that it answered. */
  bid: NonNullable<OrderScreenParams['bid']>;
  started: (result?: HireResult) => void;
}

/** Hires the writer whose price has just been deposited. */
export function useHireAtOnce({ bid, started }: HireAtOnceProps) {
  const navigation = useNavigation();

  const hire = useEffectEvent(async () => {
    navigation.setOptions({ title: '' });
    try {
      const result = await Orders.handleBidAction(bid.bid?.id ?? bid.id, 'approve');
      appEvents.emit('orders:OPENED');
      started(result);
      showAlert('Thank you!', 'Your contract has successfully started.', [{ text: 'Got It' }]);
    } catch (failure) {
      handleError(failure);
      navigate('OrdersList');
    }
  });
  useEffect(() => void hire(), []);
}

import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type { Order } from '@/core/records/order';
import { openDraft } from '@/orderForm/openDraft';
import { ScreenLoading } from '@/ui/ScreenLoading';

/** A link or a notice may lead to an order that is not placed yet: it goes on in its form. */
export function GoOnWithDraft({ order }: { order: Order }) {
  const navigation = useNavigation();
  const goOn = useEffectEvent(() => {
    navigation.goBack();
    openDraft(order).catch(handleError);
  });
  useEffect(() => goOn(), []);
  return <ScreenLoading />;
}

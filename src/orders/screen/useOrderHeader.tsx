import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { HeaderBack } from '@/ui/navigation/HeaderBack';
import type { OrderScreenParams } from '../routes';
import { OrderRightBarComponent } from './OrderRightBarComponent';
import { OrderTitle } from './OrderTitle';

const SEARCHES = ['all_bids', 'shortlisted_bids', 'invitations_bids'] as const;

interface OrderHeader extends Pick<OrderScreenParams, 'back'> {
  order?: Order;
  /** The bids on the screen: all, shortlisted, invitations. */
  bidsTab: 0 | 1 | 2;
}

/** Names the order and how it stands, and offers what can be done with it. */
export function useOrderHeader({ order, back, bidsTab }: OrderHeader) {
  const navigation = useNavigation();

  useLayoutEffect(() => {
    if (back !== 'orders') return;
    navigation.setOptions({ headerLeft: () => <HeaderBack onPress={() => navigate('Orders')} /> });
  }, [navigation, back]);

  useLayoutEffect(() => {
    if (!order) return;
    navigation.setOptions({
      headerTitle: () => <OrderTitle order={order} />,
      headerRight: () => (
        <OrderRightBarComponent
          order={order}
          navigateSearch={() => navigate('SearchScreen', { type: SEARCHES[bidsTab], order })}
          openActionSheet={() => undefined}
          markSpam={() => undefined}
        />
      ),
    });
  }, [navigation, order, bidsTab]);
}

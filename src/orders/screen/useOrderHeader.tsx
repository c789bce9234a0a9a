import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import type { BidsTab } from '@/bidding/customer/bidsTab';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { HeaderBack } from '@/ui/navigation/HeaderBack';
import { chooseAction } from '@/ui/sheet/chooseAction';
import type { OrderScreenParams } from '../params';
import { customerMenu } from './customerMenu';
import { OrderHeaderButtons } from './OrderHeaderButtons';
import { OrderTitle } from './OrderTitle';
import type { OrderActions } from './useOrderActions';
import { writerMenu } from './writerMenu';

const SEARCHES = ['all_bids', 'shortlisted_bids', 'invitations_bids'] as const;

interface OrderHeader extends Pick<OrderScreenParams, 'back'> {
  order?: Order;
  /** The bids on the screen. */
  bidsTab: BidsTab;
  actions: OrderActions;
  /** Shown instead of the search and menu buttons. */
  headerEnd?: ReactNode;
}

/** Shows the order's number and state in the header, with the buttons for search and menu. */
export function useOrderHeader({ order, back, bidsTab, actions, headerEnd }: OrderHeader) {
  const navigation = useNavigation();

  useLayoutEffect(() => {
    if (back !== 'orders') return;
    navigation.setOptions({
      headerLeft: () => <HeaderBack onPressBack={() => navigate('Orders')} />,
    });
  }, [navigation, back]);

  const choices = useEffectEvent(() => (order ? customerMenu(order, actions) : []));
  const openCustomerMenu = useEffectEvent(() => chooseAction(choices()));
  const openWriterMenu = useEffectEvent(() => order && chooseAction(writerMenu(order, actions)));

  useLayoutEffect(() => {
    if (!order) {
      // The screen may have shown another order until now.
      navigation.setOptions({ title: 'Order', headerTitle: undefined, headerRight: undefined });
      return;
    }
    const hasMenu = choices().length > 0;
    navigation.setOptions({
      headerTitle: () => <OrderTitle order={order} />,
      headerRight: () =>
        headerEnd ?? (
          <OrderHeaderButtons
            order={order}
            navigateSearch={() => navigate('SearchScreen', { type: SEARCHES[bidsTab], order })}
            openActionSheet={hasMenu ? openCustomerMenu : undefined}
            markSpam={openWriterMenu}
          />
        ),
    });
  }, [navigation, order, bidsTab, headerEnd]);
}

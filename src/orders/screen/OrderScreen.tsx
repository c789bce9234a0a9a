import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { idFrom } from '@/core/http/idFrom';
import { appEvents } from '@/core/live/appEvents';
import { navigate } from '@/core/navigation';
import { useParams } from '@/ui/navigation/routes';
import { ScreenLoading } from '@/ui/ScreenLoading';
import type { OrderScreenParams } from '../params';
import { OpenOrder } from './OpenOrder';

/** The screen of one order, for every role. */
export default function OrderScreen() {
  const navigation = useNavigation();
  const route = useRoute();
  const params = useParams<'OrderScreen'>();
  const id = idFrom(params.id);
  const [turn, setTurn] = useState(0);
  const isLost = !id;

  const setParams = (changed: Partial<OrderScreenParams>) =>
    navigation.dispatch(CommonActions.setParams(changed));

  useEffect(() => {
    if (isLost) navigate('OrdersList');
  }, [isLost]);

  const goOnWith = useEffectEvent((orderId: number) => {
    const orders = navigation.getState()?.routes.filter(({ name }) => name === route.name);
    // If several order screens are open, only the top one changes to the new order.
    if (!orderId || orders?.at(-1)?.key !== route.key) return;
    setParams({ id: orderId });
    setTurn((last) => last + 1);
    appEvents.emit('orders:OPENED');
  });
  useEffect(() => appEvents.on('hired', (orderId) => goOnWith(orderId)), []);

  if (!id) return <ScreenLoading />;
  return <OpenOrder key={`${id} ${turn}`} {...params} id={id} setParams={setParams} />;
}

import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { useValue } from '../../live/useValue';
import { logged } from '../../log';
import { tryAgain } from '../../tryAgain';
import { isDue, visitorsOrders } from './visitorsOrders';

interface OrderContextValue {
  isPlacing: boolean;
  /** Places what the customer has submitted before signing in. */
  placeOrder: () => Promise<void>;
}

const RETRY_MS = 15_000;

export const OrderContext = createContext<OrderContextValue | null>(null);

/** Places visitors' orders for their customer, and tries again until the server has all of them. */
export function OrderProvider({ children }: { children: ReactNode }) {
  const isAnyDue = useValue(visitorsOrders).some(isDue);
  const [isPlacing, setPlacing] = useState(false);

  const placeOrder = async () => {
    if (isPlacing) return;
    setPlacing(true);
    // Loaded on demand: most starts of the app don't need it.
    const work = import('./placeVisitorsOrders').then((code) => code.placeVisitorsOrders());
    await work.catch(logged('Place orders'));
    setPlacing(false);
  };

  const placeAgain = useEffectEvent(() => void placeOrder());
  useEffect(() => {
    if (isAnyDue && !isPlacing) return tryAgain(() => placeAgain(), RETRY_MS);
  }, [isAnyDue, isPlacing]);

  return <OrderContext value={{ isPlacing, placeOrder }}>{children}</OrderContext>;
}

export function useOrderContext() {
  const context = useContext(OrderContext);
  if (!context) throw new Error('useOrderContext must be used within an OrderProvider');
  return context;
}

import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { Auth } from '../../auth';
import { sameSessionLater, signedOut } from '../../auth/session';
import { logged } from '../../log';
import { tryAgain } from '../../tryAgain';
import type { WaitingOrder } from './placeVisitorsOrder';
import { visitorsOrder } from './visitorsOrder';

interface OrderContextValue {
  /** How the order is getting on that a customer submitted before signing in. */
  placing?: WaitingOrder | { state: 'running'; draft?: undefined };
  /** Places it. `agreed` is another price that the customer agrees to; cents. */
  placeOrder: (agreed?: number) => Promise<void>;
  /** Forgets the order here: the customer goes on with its draft. */
  clearOrder: () => void;
  /** Gives the order back to the form, with all that was filled in. */
  takeBack: () => void;
}

const RETRY_MS = 5000;
const LONGEST_RETRY_MS = 60_000;

export const OrderContext = createContext<OrderContextValue | null>(null);

/** Places a visitor's order once there is a customer, and tries again until all of it is there. */
export function OrderProvider({ children }: { children: ReactNode }) {
  const [placing, setPlacing] = useState<OrderContextValue['placing']>();
  const [tries, setTries] = useState(0);

  useEffect(() => signedOut.subscribe(() => setPlacing(undefined)), []);

  const placeOrder = async (agreed?: number) => {
    if (!Auth.isCustomer || !visitorsOrder.value.uniqueId) return;
    if (agreed !== undefined) visitorsOrder.change({ agreed });
    setPlacing({ state: 'running' });
    const isSameSession = sameSessionLater();
    // Loaded on demand: most starts of the app don't need it.
    const { placeVisitorsOrder } = await import('./placeVisitorsOrder');
    const waiting = await placeVisitorsOrder().catch(logged('Place a visitor’s order'));
    if (!isSameSession()) return;
    setTries((known) => known + 1);
    setPlacing(waiting ?? undefined);
  };

  const placeAgain = useEffectEvent(() => void placeOrder());
  useEffect(() => {
    if (placing?.state !== 'later' && placing?.state !== 'files') return;
    return tryAgain(() => placeAgain(), Math.min(tries * RETRY_MS, LONGEST_RETRY_MS));
  }, [placing, tries]);

  const clearOrder = () => {
    visitorsOrder.drop();
    setPlacing(undefined);
  };
  const takeBack = () => {
    visitorsOrder.change({ uniqueId: undefined, agreed: undefined });
    setPlacing(undefined);
  };
  const context = { placing, placeOrder, clearOrder, takeBack };
  return <OrderContext value={context}>{children}</OrderContext>;
}

export function useOrderContext() {
  const context = useContext(OrderContext);
  if (!context) throw new Error('useOrderContext must be used within an OrderProvider');
  return context;
}

import { randomUUID } from 'expo-crypto';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { signedOut } from '@/core/auth/session';

interface OrderContextValue {
  /** The order that a visitor filled in before having an account. */
  order: object | null;
  /** Names that order to the server, which gives it to the account that signs up with it. */
  uniqueId: string;
  addOrder: (order: object) => void;
  clearOrder: () => void;
}

const OrderContext = createContext<OrderContextValue | null>(null);

/** Keeps a visitor's order until there is an account to place it with, or the app is closed. */
export function OrderProvider({ children }: { children: ReactNode }) {
  const [uniqueId, setUniqueId] = useState(randomUUID);
  const [order, addOrder] = useState<object | null>(null);
  const clearOrder = () => addOrder(null);

  // An order that went with one account must not go with the next one too.
  useEffect(
    () =>
      signedOut.subscribe(() => {
        addOrder(null);
        setUniqueId(randomUUID());
      }),
    [],
  );

  return <OrderContext value={{ order, uniqueId, addOrder, clearOrder }}>{children}</OrderContext>;
}

export function useOrderContext() {
  const context = useContext(OrderContext);
  if (!context) throw new Error('useOrderContext must be used within an OrderProvider');
  return context;
}

import { useEffect, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import { isSameSize } from '@/core/orders/size/isSameSize';
import type { Order } from '@/core/records/order';
import { useDebounced } from '@/ui/useDebounced';
import { addedTo } from './extraSize';

const WAIT_MS = 500;
/** The price has to be visible for a moment before it can be confirmed. */
const LOOK_MS = 300;

/** A size with its price, so that a price is never shown for another size. */
export interface SizeQuote {
  size: number;
  /** Cents. */
  price: number;
}

/** Asks for the price of a larger size once the customer has stopped changing it. */
export function useExtraPrice(order: Order, size: number) {
  const asked = useDebounced(size, WAIT_MS);
  const [latest, setLatest] = useState<SizeQuote>();
  const seen = useDebounced(latest, LOOK_MS);
  const [failedSize, setFailedSize] = useState<number>();
  const [attempt, setAttempt] = useState(0);
  const { id, quantity } = order;

  useEffect(() => {
    if (isSameSize(asked, quantity)) return;
    let isWanted = true;
    const take = (reply?: { price: number }) => {
      if (isWanted && reply) setLatest({ size: asked, price: reply.price });
    };
    const fail = (failure: unknown) => {
      if (!isWanted) return;
      setFailedSize(asked);
      handleError(failure);
    };
    Orders.getExtraPrice(id, { quantity: addedTo({ quantity }, asked) }).then(take, fail);
    return () => {
      isWanted = false;
    };
  }, [asked, id, quantity, attempt]);

  return {
    /** Nothing until the price of this very size is known. */
    quote: latest?.size === size ? latest : undefined,
    canAgree: seen?.size === size && latest === seen,
    hasFailed: failedSize === size,
    askAgain() {
      setFailedSize(undefined);
      setAttempt((last) => last + 1);
    },
    /** Whether any price has been shown yet. */
    isPriced: seen !== undefined,
  };
}

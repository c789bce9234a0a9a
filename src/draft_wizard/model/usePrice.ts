import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type { DraftFields, DraftPrice } from '@/core/records/orderDraft';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import type { Step } from './useStep';
import { useWizard } from './useWizard';

interface Answer {
  /** The values that it belongs to. */
  values: string;
  /** Nothing when the price could not be had. */
  price?: DraftPrice;
}

interface PriceOptions {
  /** The values are complete. */
  isValid?: boolean;
  /** The price of everything that is ordered, in place of the paper alone. */
  withAddOns?: boolean;
}

/** What the order costs with the values on the screen, for the bar of a step. */
export function usePrice(step: Step, { isValid = true, withAddOns = false }: PriceOptions = {}) {
  const { draft } = useWizard();
  const { order, isChanged } = step;
  const [answer, setAnswer] = useState<Answer>();
  const [attempt, setAttempt] = useState(0);
  const addOns = withAddOns
    ? order?.vas_features?.map(({ id }) => ({ feature_id: id, is_selected: true }))
    : undefined;
  const fields: DraftFields = { ...step.fields, new_vas_features: addOns };
  // What is saved already has its price.
  const values = order?.status && isChanged && isValid ? JSON.stringify(fields) : undefined;

  const ask = useEffectEvent(() => draft.price(fields));
  useEffect(() => {
    if (!values) return;
    let isWanted = true;
    const take = (price?: DraftPrice) => {
      if (!isWanted) return;
      easeOnIOS();
      setAnswer({ values, price });
    };
    ask().then(take, (failure: unknown) => {
      if (isWanted) handleError(failure);
      take();
    });
    return () => {
      isWanted = false;
    };
  }, [values, attempt]);

  const saved = withAddOns ? order?.price : order?.order_price;
  const isAnswered = answer?.values === values;
  const known = values ? answer?.price : { price: saved ?? 0, discount: order?.discount };
  const hasFailed = Boolean(values) && isAnswered && !answer?.price;
  return {
    finalPrice: order?.status && isValid ? (known ?? { price: 0 }) : undefined,
    isPricing: Boolean(values) && !isAnswered,
    retryPrice: hasFailed
      ? () => {
          setAnswer(undefined);
          setAttempt((last) => last + 1);
        }
      : undefined,
  };
}

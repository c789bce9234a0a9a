import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type { DraftFields, DraftOrder, DraftPrice } from '@/core/records/orderDraft';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import type { Step } from './useStep';
import { useWizard } from './useWizard';

interface Answer {
  /** The values that the price belongs to. */
  values: string;
  /** Nothing when the price could not be had. */
  price?: DraftPrice;
}

interface PriceOptions {
  /** The values are complete. */
  isValid?: boolean;
  /** Whether the price includes the add-ons. */
  withAddOns?: boolean;
}

/** What the draft costs as it was saved; nothing before there is one. */
export function savedPrice(order?: DraftOrder, withAddOns = false): DraftPrice | undefined {
  if (!order?.status) return undefined;
  const { order_price = 0, price = 0, discount } = order;
  return { price: withAddOns ? price : order_price, order_price, discount };
}

/** The price that was saved last, for the bar of a step whose choices are saved at once. */
export const lastPrice = ({ order, isBusy, isChanged, save }: Step) => ({
  finalPrice: savedPrice(order, true),
  isPricing: isBusy,
  retryPrice: isChanged ? () => void save() : undefined,
});

/** What the order costs with the values on the screen, for the bar of a step. */
export function usePrice(step: Step, { isValid = true, withAddOns = false }: PriceOptions = {}) {
  const { draft } = useWizard();
  const { order, isChanged } = step;
  const [answer, setAnswer] = useState<Answer>();
  const isFocused = useIsFocused();
  const addOns = withAddOns
    ? order?.vas_features?.map(({ id }) => ({ feature_id: id, is_selected: true }))
    : undefined;
  const fields: DraftFields = { ...step.fields, new_vas_features: addOns };
  // Only unsaved values need a request: the saved draft has its price.
  const values = order?.status && isChanged && isValid ? JSON.stringify(fields) : undefined;
  const isAnswered = answer?.values === values;

  const ask = useEffectEvent(() => draft.price(fields));
  // The earlier steps are still mounted with the same choices: only the one on top asks.
  const isAsking = isFocused && !isAnswered;
  useEffect(() => {
    if (!values || !isAsking) return;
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
  }, [values, isAsking]);

  const latest = values ? (answer?.price ?? { price: 0 }) : savedPrice(order, withAddOns);
  const hasFailed = Boolean(values) && isAnswered && !answer?.price;
  return {
    finalPrice: isValid ? latest : undefined,
    isPricing: Boolean(values) && !isAnswered,
    retryPrice: hasFailed ? () => setAnswer(undefined) : undefined,
  };
}

import { useEffect, useState } from 'react';
import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { Orders } from '@/core/orders';
import type { AssignmentTypeDetails } from '@/core/records/orderDraft';
import { knownDetails } from '@/orderForm/model/sizeUnit';

/** The unit of an assignment type, and which fields it has. */
export function useTypeDetails(product?: number | null): AssignmentTypeDetails {
  const [answer, setAnswer] = useState<AssignmentTypeDetails & { product: number }>();
  useEffect(() => {
    if (!product) return;
    let isWanted = true;
    Orders.checkAssignmentType(product).then(
      (details) => isWanted && details && setAnswer({ ...details, product }),
      (failure: unknown) => isWanted && handleError(failure),
    );
    return () => {
      isWanted = false;
    };
  }, [product]);
  if (answer && answer.product === product) return answer;
  return knownDetails(Constants.directoryValue ?? {}, product) ?? {};
}

import { handleError } from '@/core/failures/errorHandler';
import { isRefusal } from '@/core/http/apiError';
import { useHaptic } from '@/ui/motion/useHaptic';
import { useMoneyList } from './useMoneyList';

const CLOSED = 'Closed';

/** The refunds or withdrawals that the user has asked for; one that is deleted shows so at once. */
export function useRequests<Kind extends 'refund/customer' | 'withdraw/executor'>(
  kind: Kind,
  send: (id: number) => Promise<unknown>,
  amount?: number,
) {
  const list = useMoneyList(kind, amount);
  const { pager } = list;
  const feel = useHaptic('light');
  const stateOf = (id: number) => pager.objects.find((row) => row.id === id)?.state;

  /** Resolves with whether it is closed now. */
  const remove = async ({ id, state }: { id: number; state: string }) => {
    pager.merge(id, { state: CLOSED } as never);
    const sending = send(id);
    feel();
    try {
      await sending;
      return true;
    } catch (failure) {
      // When the answer was lost, the list knows whether the request is still open.
      const isKnown = !isRefusal(failure) && (await pager.refresh());
      if (!isKnown) pager.merge(id, { state } as never);
      const isClosed = isKnown && stateOf(id)?.toLowerCase() === CLOSED.toLowerCase();
      if (!isClosed) handleError(failure);
      return isClosed;
    }
  };
  return { list, remove };
}

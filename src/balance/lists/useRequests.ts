import { handleError } from '@/core/failures/errorHandler';
import { useHaptic } from '@/ui/motion/useHaptic';
import { closeRequest, type RequestKind } from '../requests';
import { useMoneyList } from './useMoneyList';

/**
 * The refunds or withdrawals that the user has asked for. A deleted one is shown as closed at once.
 */
export function useRequests<Kind extends RequestKind>(
  kind: Kind,
  send: (id: number) => Promise<unknown>,
  amount?: number,
) {
  const list = useMoneyList(kind, amount);
  const { pager } = list;
  const feel = useHaptic('light');

  const remove = async ({ id, state }: { id: number; state: string }) => {
    pager.merge(id, { state: 'Closed' } as never);
    const closing = closeRequest(kind, id, send);
    feel();
    try {
      await closing;
    } catch (failure) {
      pager.merge(id, { state } as never);
      handleError(failure);
      // The deletion may have been refused because the state has changed on the server.
      void pager.refresh();
    }
  };
  return { list, remove };
}

import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { useWork } from '@/ui/useWork';
import { Orders } from '@/core/orders';

const SWITCHES = { private: Orders.setToPrivateOrder, open: Orders.setToPublicOrder };

export type OrderActions = Omit<ReturnType<typeof useOrderActions>, 'isBusy' | 'isSwitching'>;

/** How the menus of an order work on it; `reload` reads it again. */
export function useOrderActions(id: number, reload: () => Promise<unknown>) {
  const { isBusy, run } = useWork();
  const [isSwitching, setSwitching] = useState(false);
  return {
    isBusy,
    run,
    reload,

    /** Until it is known who sees the order, it is not shown. */
    isSwitching,
    async switchTo(visibility: keyof typeof SWITCHES) {
      setSwitching(true);
      try {
        await SWITCHES[visibility](id);
        await reload();
      } catch (failure) {
        navigate('OrdersList');
        handleError(failure);
      }
      setSwitching(false);
    },
  };
}

import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { setPrivate } from '@/core/orders/setPrivate';
import { useWork } from '@/ui/useWork';

export type OrderActions = Omit<ReturnType<typeof useOrderActions>, 'isBusy' | 'isSwitching'>;

/** What the menus of an order need to change it; `reload` reads the order again. */
export function useOrderActions(id: number, reload: () => Promise<unknown>) {
  const { isBusy, run } = useWork();
  const [isSwitching, setSwitching] = useState(false);
  return {
    isBusy,
    run,
    reload,

    /** The order is hidden until the server has answered. */
    isSwitching,
    async switchTo(visibility: 'private' | 'open') {
      setSwitching(true);
      await setPrivate(id, visibility === 'private').then(reload, handleError);
      setSwitching(false);
    },
  };
}

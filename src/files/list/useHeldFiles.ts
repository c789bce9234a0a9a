import { useEffect, useEffectEvent } from 'react';
import { useUser } from '@/core/contexts/user';
import { useOrderContext } from '@/orders/OrderProvider';
import { FileUploadFacade } from '../FileUploadFacade';
import { uploadTargets } from '../upload/uploadTarget';

/** Sends what a customer has picked for a draft before it was on the server. */
export function useHeldFiles(orderId?: number) {
  const { user } = useUser();
  const { order, files, removeFile } = useOrderContext();
  // Those of a visitor's order go when it is placed.
  const held = user && !order ? files.objects : [];
  const take = useEffectEvent(() => {
    held.forEach(({ front_id }) => removeFile(front_id));
    return held;
  });

  const count = held.length;
  useEffect(() => {
    if (orderId === undefined || count === 0) return;
    new FileUploadFacade(uploadTargets.customerFiles(orderId)).uploadFilesToOrder(take());
  }, [orderId, count]);
  useEffect(() => () => void take(), []);
}

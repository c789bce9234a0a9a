import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { Writers } from '@/core/writers';
import { inviteToOrders } from '@/core/writers/writerActions';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useRecord } from '@/ui/reading/useRecord';

/** The customer's orders to which a writer can be invited, and those chosen among them. */
export function useNotInvited(writer: number) {
  const orders = useRecord(() => Writers.getOrdersNotInvited(writer));
  const [selected, setSelected] = useState<number[]>([]);
  const [isSending, setSending] = useState(false);

  const known = orders.record?.objects ?? [];
  const chosen = known.filter(({ id }) => selected.includes(id)).map(({ id }) => id);

  const send = async () => {
    setSending(true);
    try {
      await inviteToOrders(writer, chosen);
      setSelected([]);
      // Marked here, too, because the list may fail to load: no invitation may be sent twice.
      orders.change(({ objects }) => ({
        objects: objects.map((one) => (chosen.includes(one.id) ? { ...one, invited: true } : one)),
      }));
      await orders.load();
    } catch (failure) {
      handleError(failure);
    }
    setSending(false);
  };

  return {
    orders,
    chosen,
    isSending,
    send,

    toggle(id: number) {
      easeOnIOS();
      setSelected((ids) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]));
    },
  };
}

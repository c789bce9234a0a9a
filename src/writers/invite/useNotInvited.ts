import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import { Writers } from '@/core/writers';
import { inviteToOrders } from '@/core/writers/writerActions';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useRecord } from '@/ui/reading/useRecord';

const SEND_DELAY_MS = 1000;

/** The customer's orders to which a writer can be invited, and those chosen among them. */
export function useNotInvited(writer: number) {
  const orders = useRecord(() => Writers.getOrdersNotInvited(writer));
  const [selected, setSelected] = useState<number[]>([]);
  const [isSending, setSending] = useState(false);
  /** How many times `send` was called since the last request. */
  const [presses, setPresses] = useState(0);

  const known = orders.record?.objects ?? [];
  const chosen = known.filter(({ id }) => selected.includes(id)).map(({ id }) => id);

  const invite = useEffectEvent(async () => {
    setPresses(0);
    if (chosen.length === 0) return;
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
  });

  // Several quick presses send once, a moment after the last one.
  useEffect(() => {
    if (presses === 0) return undefined;
    const timer = setTimeout(() => void invite(), SEND_DELAY_MS);
    return () => clearTimeout(timer);
  }, [presses]);

  const leave = useEffectEvent(() => {
    if (presses > 0) void invite();
  });
  useEffect(() => () => leave(), []);

  return {
    orders,
    chosen,
    isSending,

    toggle(id: number) {
      easeOnIOS();
      setSelected((ids) => (ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]));
    },

    send: () => setPresses((count) => count + 1),
  };
}

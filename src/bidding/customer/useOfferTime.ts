import { useEffect, useState } from 'react';
import { Storage } from '@/core/storage';

const TICK_MS = 30_000;
const MINUTE_MS = 60_000;

/**
 * Whether to show an offer: from a minute before `from` until the user closes it for good on this
 * phone. `isShown` is undefined until the phone's storage is read.
 */
export function useOfferTime(key: string, from?: string | null) {
  const [isOpen, setOpen] = useState<boolean>();
  const [now, setNow] = useState(Date.now);
  const isDue = now - Date.parse(from ?? '') > -MINUTE_MS;

  useEffect(() => {
    void Storage.getData(key).then((closed) => setOpen(!closed));
  }, [key]);
  useEffect(() => {
    if (isDue || !from) return undefined;
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, [isDue, from]);

  const close = () => {
    setOpen(false);
    void Storage.storeData(key, 'closed');
  };
  return { isShown: isOpen && isDue, close };
}

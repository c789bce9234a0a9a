import { useEffect, useState } from 'react';
import { Storage } from '@/core/storage';

/** A comment that did not reach the server waits on the phone, also when its page is left. */
export function useUnsentComment(orderId: number) {
  const key = `unsentComment${orderId}`;
  const [unsent, setUnsent] = useState('');
  useEffect(() => {
    void Storage.getData(key).then((kept) => setUnsent((text) => text || (kept ?? '')));
  }, [key]);

  const keep = (text: string) => {
    setUnsent(text);
    void (text ? Storage.storeData(key, text) : Storage.removeData(key));
  };
  return [unsent, keep] as const;
}

import { useEffect, useState } from 'react';
import { Storage } from '@/core/storage';

/** A text that waits on the phone, also when its page is left. */
export function useKeptText(key: string) {
  const [text, setText] = useState('');
  useEffect(() => {
    void Storage.getData(key).then((kept) => setText((latest) => latest || (kept ?? '')));
  }, [key]);

  const keep = (latest: string) => {
    setText(latest);
    void (latest ? Storage.storeData(key, latest) : Storage.removeData(key));
  };
  return [text, keep] as const;
}

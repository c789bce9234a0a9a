import { useEffect, useState } from 'react';
import { Storage } from '@/core/storage';

/** A text that is stored on the phone until it is sent. */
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

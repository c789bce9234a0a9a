import { useEffect, useState } from 'react';
import { Storage } from '../../storage';

const KEY = 'visitors_writer';

/** The writer whom a visitor wanted to hire before the app was closed. */
export async function findChosenWriter() {
  return Number(await Storage.getData(KEY)) || null;
}

/** Once the order for them has been opened, later starts of the app don't open it again. */
export const dropChosenWriter = () => Storage.removeData(KEY);

/** The writer whom a visitor wants to hire, also when the app is closed before there is an account. */
export function useChosenWriter() {
  const [writerId, setWriterId] = useState<number | null>(null);

  useEffect(() => {
    void findChosenWriter().then((kept) => setWriterId((chosen) => chosen ?? kept));
  }, []);

  const choose = (id: number | null) => {
    setWriterId(id);
    void (id ? Storage.storeData(KEY, String(id)) : dropChosenWriter());
  };
  return [writerId, choose] as const;
}

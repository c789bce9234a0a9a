import { useEffect, useEffectEvent, useState } from 'react';
import { log } from '@/core/log';
import { AppConfig } from '@/core/settings/config';
import { keepFile } from '@/platform/files/keptFiles';

export type DocumentKey = keyof typeof AppConfig.documents;

/** The pause before each automatic try. After the last one, the user can try again. */
const PAUSES_MS = [0, 1000, 4000];

/** The address of a document on the phone, which is downloaded once in each visit. */
export function useDocument(key: DocumentKey) {
  const [addresses, setAddresses] = useState<Partial<Record<DocumentKey, string>>>({});
  const [tries, setTries] = useState<Partial<Record<DocumentKey, number>>>({});
  const [isDownloading, setDownloading] = useState(false);
  const address = addresses[key];
  const tried = tries[key] ?? 0;
  const hasFailed = !address && tried >= PAUSES_MS.length;

  const note = (count: number) => setTries((known) => ({ ...known, [key]: count }));

  const download = useEffectEvent(async () => {
    setDownloading(true);
    try {
      const kept = await keepFile(
        { folder: 'files', name: `${key}.pdf` },
        AppConfig.documents[key],
      );
      setAddresses((known) => ({ ...known, [key]: kept }));
    } catch {
      // The failure itself is not logged: it names the address, which contains a token.
      log('Failed to download file.', key);
      note(tried + 1);
    }
    setDownloading(false);
  });

  useEffect(() => {
    if (address || hasFailed || isDownloading) return;
    const timer = setTimeout(() => void download(), PAUSES_MS[tried]);
    return () => clearTimeout(timer);
  }, [key, address, hasFailed, isDownloading, tried]);

  const retry = () => note(0);

  /** Called when a document was downloaded but cannot be shown. */
  const reject = () => {
    log(`Show the document ${key}`);
    setAddresses((known) => ({ ...known, [key]: undefined }));
    note(PAUSES_MS.length);
  };

  return { address, isDownloading, hasFailed, retry, reject };
}

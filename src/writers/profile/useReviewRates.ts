import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type { ReviewRate } from '@/core/records/writer';
import { Storage } from '@/core/storage';
import { Writers } from '@/core/writers';
import { remoteConfig } from '@/platform/settings/remoteConfig';

/** How often each mark was given, best first, and whether reviews can be sorted and filtered. */
export function useReviewRates(writer: number) {
  const [isOffered, setOffered] = useState(false);
  const [rates, setRates] = useState<ReviewRate[]>();

  const load = async () => {
    const reply = await Writers.getReviewRates(writer);
    setRates(Object.values(reply?.rates ?? {}).reverse());
  };

  const offer = useEffectEvent((stored: string | null | undefined) => {
    // Signing out deletes the stored value. Then the remote one counts.
    if ((stored ?? remoteConfig.getString('show_reviews')) !== 'true') return;
    setOffered(true);
    load().catch(handleError);
  });
  useEffect(() => {
    void Storage.getData('show_reviews').then((stored) => offer(stored));
  }, []);

  return { isOffered, rates, load };
}

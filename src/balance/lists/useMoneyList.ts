import { useIsFocused } from '@react-navigation/native';
import { Billing, type BillingItems } from '@/core/billing';
import { useDebouncedCall } from '@/core/live/useDebouncedCall';
import { useFrames } from '@/core/live/useFrames';
import { RELOAD_DELAY_MS, usePagedList } from '@/ui/lists/usePagedList';
import { useChangeEffect } from '@/ui/useChangeEffect';

/** One list of the balance screen, narrowed to an amount in cents while one is searched for. */
export function useMoneyList<Kind extends keyof BillingItems>(kind: Kind, amount?: number) {
  const list = usePagedList(() => Billing.getItems(kind), { isLive: true });
  const { pager, query, version } = list;
  const refreshSoon = useDebouncedCall(RELOAD_DELAY_MS);
  const readAgain = () => refreshSoon(() => pager.refresh());

  const search = () => void pager.filter({ amount });
  useChangeEffect(search, [amount]);
  // The answer to a search was lost, and now the rows of before it could be read.
  useChangeEffect(() => {
    if (query.amount !== amount) search();
  }, [version]);
  // Money has moved, or a screen is left on which it may have been asked for.
  useFrames('wallet', readAgain);
  const isFocused = useIsFocused();
  useChangeEffect(() => {
    if (isFocused) readAgain();
  }, [isFocused]);
  return list;
}

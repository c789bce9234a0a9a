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
  // A search that was not answered is repeated as soon as the list can be read again.
  useChangeEffect(() => {
    if (query.amount !== amount) search();
  }, [version]);
  // Reads again when money has moved or a deposit has failed, and on return from a screen that may
  // have requested some.
  useFrames(['wallet', 'deposit_callback'], readAgain);
  const isFocused = useIsFocused();
  useChangeEffect(() => {
    if (isFocused) readAgain();
  }, [isFocused]);
  return list;
}

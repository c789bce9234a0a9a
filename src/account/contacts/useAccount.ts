import { Profile } from '@/core/profile';
import { useRecord } from '@/ui/reading/useRecord';

/** The signed-in user's account: the one in memory, or else read from the server. */
export const useAccount = () =>
  useRecord(async () => Profile.currentAccountValue ?? Profile.getUserAccount(), {
    known: Profile.currentAccountValue,
    reloadOn: ['account'],
  });

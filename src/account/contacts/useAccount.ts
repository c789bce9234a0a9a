import { Profile } from '@/core/profile';
import { useRecord } from '@/ui/reading/useRecord';

/** The signed-in user's account: what is known of it, or else what the server answers. */
export const useAccount = () =>
  useRecord(async () => Profile.currentAccountValue ?? Profile.getUserAccount(), {
    known: Profile.currentAccountValue,
    reloadOn: ['account'],
  });

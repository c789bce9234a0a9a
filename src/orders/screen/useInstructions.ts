import { useNavigation } from '@react-navigation/native';
import { Auth } from '@/core/auth';
import { navigate } from '@/core/navigation';
import type { Order } from '@/core/records/order';
import { Storage } from '@/core/storage';
import { remoteConfig } from '@/platform/settings/remoteConfig';

/** Explains to a customer how bidding works when the first order of its kind is opened. */
export function useInstructions() {
  const navigation = useNavigation();
  return async ({ status, is_private }: Order) => {
    if (!Auth.isCustomer || status !== 'BIDDING' || remoteConfig.getBoolean('app_cut')) return;
    const type = is_private ? 'private' : 'public';
    // Undefined means that the store failed: then nothing is known, and nothing is shown.
    const seen = await Storage.getData(`${type}Instruction`);
    if (seen || seen === undefined) return;
    // If another screen is open by now, the instructions wait for the next time.
    if (navigation.isFocused()) navigate('InstructionsBidding', { type });
  };
}

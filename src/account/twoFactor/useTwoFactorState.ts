import { useAppEvents } from '@/core/live/useAppEvents';
import { useValue } from '@/core/live/useValue';
import { logged } from '@/core/log';
import { Profile } from '@/core/profile';

/** Whether signing in asks for a code; read again when that has changed. */
export function useTwoFactorState() {
  useAppEvents(['twoFactorProfile'], () =>
    Profile.getUserBlock().catch(logged('Read the two-factor state')),
  );
  return useValue(Profile.userBlock)?.is_2fa_enabled ?? false;
}

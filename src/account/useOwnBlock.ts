import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { appEvents } from '@/core/live/appEvents';
import { useAppEvents } from '@/core/live/useAppEvents';
import { useSubscription } from '@/core/live/useSubscription';
import { useValue } from '@/core/live/useValue';
import { logged } from '@/core/log';
import { Profile } from '@/core/profile';
import type { PickedPhoto } from '@/ui/avatar/changePicture';

const read = () => Profile.getUserBlock().catch(logged('Read the own profile'));

/** The user's own `UserBlock`: read again whenever the screen is opened, and kept up to date. */
export function useOwnBlock() {
  const isOpenedAgain = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // At the start of the app the shell is reading it already.
      if (isOpenedAgain.current || Profile.currentUserBlock) void read();
      isOpenedAgain.current = true;
    }, []),
  );
  useAppEvents(['profileUpdate'], read);
  useSubscription<PickedPhoto | undefined>(
    (take) => appEvents.on('profile:avatar', take),
    (photo) => Profile.changeUserBlock({ avatar: photo?.path ?? null }),
  );
  return useValue(Profile.userBlock);
}

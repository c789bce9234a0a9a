import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { later } from '@/core/later';
import { navigate } from '@/core/navigation';
import { Storage } from '@/core/storage';
import { remoteConfig } from '@/platform/settings/remoteConfig';

const DELAY_MS = 500;

/** Shows the instructions for the list once, as soon as it has rows. */
export function useFirstVisit(hasRows: boolean) {
  const navigation = useNavigation();
  const explain = useEffectEvent(async () => {
    if (remoteConfig.getBoolean('app_cut')) return;
    // The instructions store this key when they are closed.
    if ((await Storage.getData('notifInstruction')) !== null) return;
    await later(DELAY_MS);
    if (navigation.isFocused()) navigate('InstructionsBidding', { type: 'notif' });
  });
  useEffect(() => {
    if (hasRows) void explain();
  }, [hasRows]);
}

import { useEffect } from 'react';
import { logged } from '@/core/log';
import { Storage } from '@/core/storage';
import { tryAgain } from '@/core/tryAgain';
import { onPushToken, pushToken, requestPushPermission } from '@/platform/notices/push';
import { reportPushToken } from '../notices/pushToken';

const REGISTRATION_DELAY = 5000;

async function registerDevice() {
  if (!(await requestPushPermission())) return;
  const token = await pushToken();
  if (!token) return;
  await Storage.storeData('device_token', token);
  await reportPushToken(token);
}

/** Asks for the permission to notify a little after the shell has opened, and registers the phone. */
export function usePushToken() {
  useEffect(() => {
    const register = () => void registerDevice().catch(logged('Token err'));
    const giveUp = tryAgain(register, REGISTRATION_DELAY);
    // A refreshed token is only stored here; the next start sends it to the server.
    const end = onPushToken((token) => void Storage.storeData('device_token', token));
    return () => {
      giveUp();
      end();
    };
  }, []);
}

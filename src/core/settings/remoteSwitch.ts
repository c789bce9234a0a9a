import { useSyncExternalStore } from 'react';
import type { RemoteKey } from '@/platform/settings/configValues';
import { remoteConfig } from '@/platform/settings/remoteConfig';
import { Subject } from '../live/subject';

/** New remote values have become active. */
export const remoteValuesActivated = new Subject<void>();

const onActivated = (changed: () => void) => remoteValuesActivated.subscribe(changed);

/** A remote value that turns something on; at the first start it may come after the screen. */
export function useRemoteSwitch(key: RemoteKey) {
  return useSyncExternalStore(onActivated, () => remoteConfig.getBoolean(key));
}

/** A remote text in force; empty until there is one. */
export function useRemoteText(key: RemoteKey) {
  return useSyncExternalStore(onActivated, () => remoteConfig.getString(key));
}

import Constants from 'expo-constants';
import { plainStore } from '../storage/storage';
import { SERVICE_PREFIX } from '../storage/textStore';

export type PlatformName = 'ios' | 'android';

/** A browser counts as Android. */
export const platformName: PlatformName = 'android';

export const isTablet = false;

const GIGABYTE = 1_000_000_000;

/** In bytes. Browsers report 8 gigabytes at most; one that reports nothing counts as 8. */
export const totalMemory: number | null =
  ((globalThis.navigator as { deviceMemory?: number } | undefined)?.deviceMemory ?? 8) * GIGABYTE;

export const appVersion = Constants.expoConfig?.version ?? '';

export const buildNumber = '1';

/** Version and build. */
export const readableVersion = `${appVersion}.${buildNumber}`;

export async function userAgent() {
  return globalThis.navigator?.userAgent ?? '';
}

const DEVICE_ID = `${SERVICE_PREFIX}device`;

/** The same for every start on this device. */
export async function uniqueId() {
  const stored = await plainStore.get(DEVICE_ID);
  if (stored) return stored;
  const id = crypto.randomUUID();
  await plainStore.set(DEVICE_ID, id);
  return id;
}

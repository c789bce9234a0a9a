import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export type PlatformName = 'ios' | 'android';

export const platformName: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';

export const isTablet = Device.deviceType === Device.DeviceType.TABLET;

/** In bytes; null when the phone does not tell. */
export const { totalMemory } = Device;

export const appVersion = Application.nativeApplicationVersion ?? '';

export const buildNumber = Application.nativeBuildVersion ?? '';

/** Version and build. */
export const readableVersion = `${appVersion}.${buildNumber}`;

let agent: Promise<string | null> | undefined;

export async function userAgent() {
  // iOS builds a whole web view to find out.
  agent ??= Constants.getWebViewUserAgentAsync();
  return (await agent) ?? '';
}

/** The same for every start on this device. */
export async function uniqueId() {
  if (platformName === 'android') return Application.getAndroidId();
  return (await Application.getIosIdForVendorAsync()) ?? '';
}

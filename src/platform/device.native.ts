import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export type PlatformName = 'ios' | 'android';

export const platformName: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';

export const isTablet = Device.deviceType === Device.DeviceType.TABLET;

export const appVersion = Application.nativeApplicationVersion ?? '';

export const buildNumber = Application.nativeBuildVersion ?? '';

/** Version and build. */
export const readableVersion = `${appVersion}.${buildNumber}`;

export async function userAgent() {
  return (await Constants.getWebViewUserAgentAsync()) ?? '';
}

/** The same for every start on this device. */
export async function uniqueId() {
  if (platformName === 'android') return Application.getAndroidId();
  return (await Application.getIosIdForVendorAsync()) ?? '';
}

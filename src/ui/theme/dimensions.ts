import { Dimensions } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { isTablet } from '@/platform/device/device';

const { height, width } = Dimensions.get('window');

/** The window's size when the app started; turning the phone does not change it. */
export const dimensions = { fullHeight: height, fullWidth: width } as const;

/** The place of fields and buttons: on a tablet they do not span the screen. */
export const formColumn = { alignSelf: 'center', width: '100%', maxWidth: 480 } as const;

const NOTCH_PHONE_LENGTHS = [780, 812, 844, 896, 926];

export function isIphoneWithNotch(): boolean {
  if (!isIOS || isTablet) return false;
  const window = Dimensions.get('window');
  return NOTCH_PHONE_LENGTHS.some((length) => length === window.height || length === window.width);
}

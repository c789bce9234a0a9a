import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isIOS } from '@/core/isIOS';

/** A modal sheet on iOS, an ordinary card elsewhere. */
export const modalOnIOS: NativeStackNavigationOptions = isIOS ? { presentation: 'modal' } : {};

/** Enters from the bottom and is dismissed by a downward gesture. */
export const slidesUp: NativeStackNavigationOptions = {
  animation: 'slide_from_bottom',
  gestureDirection: 'vertical',
  fullScreenGestureEnabled: true,
};

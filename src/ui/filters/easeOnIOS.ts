import { LayoutAnimation } from 'react-native';
import { isIOS } from '@/core/isIOS';

/** Lets the next change of a sheet glide into place. */
export function easeOnIOS() {
  if (isIOS) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
}

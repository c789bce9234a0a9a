import { LayoutAnimation } from 'react-native';
import { isIOS } from '@/core/isIOS';

/** Lets the next change of the layout glide into place. */
export function easeOnIOS() {
  if (isIOS) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
}

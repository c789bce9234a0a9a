import { LayoutAnimation } from 'react-native';
import { isIOS } from '@/core/isIOS';

/** Animates the next change of the layout. */
export function easeOnIOS() {
  if (isIOS) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
}

import type { View } from 'react-native';

/** Phones move no focus by the Tab key; a view's own properties hide it from screen readers. */
export function setInert(_view: View, _isInert: boolean) {}

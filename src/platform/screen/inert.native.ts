import type { View } from 'react-native';

/** A phone has no focus that wanders; its screen readers are told by the view itself. */
export function setInert(_view: View, _isInert: boolean) {}

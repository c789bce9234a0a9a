import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** Does nothing: the phone's screen reader moves by itself to a page that opens. */
export const usePageFocus = (_isOpen: boolean): RefObject<View | null> => useRef<View>(null);

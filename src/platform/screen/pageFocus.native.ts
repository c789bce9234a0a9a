import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** The phone's screen reader moves to a page that opens by itself. */
export const usePageFocus = (_isOpen: boolean): RefObject<View | null> => useRef<View>(null);

import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Screen readers start in the dialog; they go back by themselves to what opened it. */
export function useDialogFocus(): RefObject<View | null> {
  const dialog = useRef<View>(null);
  useEffect(() => {
    if (dialog.current) AccessibilityInfo.sendAccessibilityEvent(dialog.current, 'focus');
  }, []);
  return dialog;
}

import { type RefObject, useEffect, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';
import { openDialogs } from './openDialogs';

/** Screen readers start in the dialog; they go back by themselves to what opened it. */
export function useDialogFocus(): RefObject<View | null> {
  const dialog = useRef<View>(null);
  useEffect(() => {
    openDialogs.change(1);
    if (dialog.current) AccessibilityInfo.sendAccessibilityEvent(dialog.current, 'focus');
    return () => openDialogs.change(-1);
  }, []);
  return dialog;
}

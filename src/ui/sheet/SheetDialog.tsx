import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDialogFocus } from '@/platform/screen/dialogFocus';
import { FailureGuard } from '../FailureGuard';
import { ScreenFailed } from '../navigation/ScreenFailed';

interface SheetDialogProps {
  /** The sheet is as high as this content. */
  sizesSheet: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a sheet holds. While it is there it has the focus, and the page behind it cannot be reached. */
export function SheetDialog({ sizesSheet, style, children }: SheetDialogProps) {
  const dialog = useDialogFocus();
  const content = (
    <View
      ref={dialog}
      role="dialog"
      accessibilityViewIsModal
      style={sizesSheet ? undefined : style}
    >
      <FailureGuard Failed={ScreenFailed}>{children}</FailureGuard>
    </View>
  );
  return sizesSheet ? <BottomSheetView style={style}>{content}</BottomSheetView> : content;
}

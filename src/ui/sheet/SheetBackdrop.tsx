import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';

// The sheet's one snap point lies halfway to the backdrop's full opacity.
const OPACITY = 1.2;

export function SheetBackdrop(props: BottomSheetBackdropProps) {
  return <BottomSheetBackdrop {...props} opacity={OPACITY} disappearsOnIndex={-1} />;
}

import { useBottomSheetInternal } from '@gorhom/bottom-sheet';

/** Whether the sheet around has a height of its own; others are as high as their content. */
export function useIsSheetFixed() {
  const sheet = useBottomSheetInternal(true);
  return sheet !== null && !sheet.enableDynamicSizing;
}

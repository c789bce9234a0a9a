import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { ModalSheet, type SheetHandle } from './ModalSheet';
import { SheetDialog } from './SheetDialog';

const BOTTOM_INSET = 40;

interface DetachModalProps {
  /** Opens and closes the card: `useRef<SheetHandle>(null)`. */
  detachModalRef: Ref<SheetHandle>;
  /** The height in points, or a percentage of the screen such as "29%". */
  snap?: number | string;
  /** Makes the card as high as its content. */
  enableDynamicSizing?: boolean;
  /** Off for content that is itself dragged: then only the handle moves the card. */
  enableContentPanningGesture?: boolean;
  extraBackgroundStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card that rises from the bottom and stays clear of the screen's edges. */
export function FloatingSheet({
  detachModalRef,
  snap,
  enableDynamicSizing = snap === undefined,
  enableContentPanningGesture = true,
  extraBackgroundStyle,
  children,
}: DetachModalProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <ModalSheet
      sheetRef={detachModalRef}
      snap={snap}
      enableDynamicSizing={enableDynamicSizing}
      enableContentPanningGesture={enableContentPanningGesture}
      // The card moves as one piece in place of vanishing behind its lower edge.
      detached
      bottomInset={BOTTOM_INSET}
      style={styles.inset}
      backgroundStyle={[baseStyles.bgUI7, baseStyles.borderUI6, extraBackgroundStyle]}
      handleIndicatorStyle={[baseStyles.bgUI3, styles.handleIndicator]}
    >
      <SheetDialog
        sizesSheet={enableDynamicSizing}
        style={[baseStyles.bgUI7, enableDynamicSizing ? styles.sizedByContent : styles.fill]}
      >
        {children}
      </SheetDialog>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: 16, borderRadius: 15, overflow: 'hidden' },
  handleIndicator: { width: 56, height: 4 },
  fill: { flex: 1 },
  sizedByContent: { minHeight: 100 },
});

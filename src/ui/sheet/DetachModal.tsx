import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { ModalSheet, type SheetHandle } from './ModalSheet';

const BOTTOM_INSET = 40;

interface DetachModalProps {
  /** Opens and closes the card: `useRef<SheetHandle>(null)`. */
  detachModalRef: Ref<SheetHandle>;
  /** The height in points, or a percentage of the screen such as "29%". */
  snap?: number | string;
  /** Takes the height of the content. */
  enableDynamicSizing?: boolean;
  extraBackgroundStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card that rises from the bottom and stays clear of the screen's edges. */
export function DetachModal({
  detachModalRef,
  snap,
  enableDynamicSizing = snap === undefined,
  extraBackgroundStyle,
  children,
}: DetachModalProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <ModalSheet
      sheetRef={detachModalRef}
      snap={snap}
      enableDynamicSizing={enableDynamicSizing}
      // The card moves as one piece in place of vanishing behind its lower edge.
      detached
      bottomInset={BOTTOM_INSET}
      style={styles.inset}
      backgroundStyle={[baseStyles.bgUI7, baseStyles.borderUI6, extraBackgroundStyle]}
      handleIndicatorStyle={[baseStyles.bgUI3, styles.handleIndicator]}
    >
      {enableDynamicSizing ? (
        <BottomSheetView role="dialog" style={[baseStyles.bgUI7, styles.sizedByContent]}>
          {children}
        </BottomSheetView>
      ) : (
        <View role="dialog" style={[baseStyles.bgUI7, styles.fill]}>
          {children}
        </View>
      )}
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: 16, borderRadius: 15, overflow: 'hidden' },
  handleIndicator: { width: 56, height: 4 },
  fill: { flex: 1 },
  sizedByContent: { minHeight: 100 },
});

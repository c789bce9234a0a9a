import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/core/isIOS';
import { useThemeStyles } from '@/ui/theme';
import { ModalSheet, type ModalSheetProps, type SheetHandle } from './ModalSheet';
import { SheetDialog } from './SheetDialog';

export type { SheetHandle } from './ModalSheet';

interface AppBottomSheetProps extends Omit<
  ModalSheetProps,
  'sheetRef' | 'children' | 'onChange' | 'onClose'
> {
  /** Opens and closes the sheet: `useRef<SheetHandle>(null)`. */
  bottomSheetRef: Ref<SheetHandle>;
  /** The height in points, or a percentage of the screen such as "93%". */
  snap?: number | string;
  /** Makes the sheet as high as its content. */
  enableDynamicSizing?: boolean;
  /** Runs when the sheet has opened and again when it has closed. */
  onClose?: () => void;
  extraBackgroundStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function AppBottomSheet({
  bottomSheetRef,
  snap,
  enableDynamicSizing = snap === undefined,
  onClose,
  extraBackgroundStyle,
  children,
  ...rest
}: AppBottomSheetProps) {
  const { baseStyles } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const content = [styles.contentContainer, baseStyles.bgUI7, extraBackgroundStyle];

  return (
    <ModalSheet
      sheetRef={bottomSheetRef}
      snap={snap}
      enableDynamicSizing={enableDynamicSizing}
      backgroundStyle={[baseStyles.bgUI7, extraBackgroundStyle]}
      handleStyle={[baseStyles.bgUI7, styles.handleStyleContainer, extraBackgroundStyle]}
      handleIndicatorStyle={[baseStyles.bgUI3, styles.handleIndicator]}
      onChange={(index) => {
        if (index <= 0) onClose?.();
      }}
      {...rest}
    >
      <SheetDialog
        sizesSheet={enableDynamicSizing}
        style={[content, enableDynamicSizing && styles.sizedByContent]}
      >
        {children}
        {enableDynamicSizing && <View style={{ height: bottom }} />}
      </SheetDialog>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  contentContainer: { flex: 1 },
  sizedByContent: { flex: 0, minHeight: 100, paddingBottom: isIOS ? 0 : 25 },
  handleStyleContainer: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  handleIndicator: { width: 56, height: 4 },
});

import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DraftOrder, DraftPrice } from '@/core/records/orderDraft';
import { ReadFirstButton } from '@/ui/button/ReadFirstButton';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { formColumn, useThemeStyles } from '@/ui/theme';
import { type NextLook, nextLook } from './nextLook';
import { PriceBreakdown } from './PriceBreakdown';
import { PriceRow } from './PriceRow';

interface PriceBarProps extends Omit<NextLook, 'hasAddOns'> {
  finalPrice?: DraftPrice | null;
  /** The price belongs to former values; the new one is on its way. */
  isPricing?: boolean;
  /** Loads the price again after a failure. */
  retryPrice?: () => void;
  /** The customer has proposed the price. */
  manualPriceCheck?: boolean;
  /** A press on the price shows what it is made of. */
  withVas?: boolean;
  order?: DraftOrder;
  disabled?: boolean;
  pressNext: () => unknown;
  /** The bar stands inside a sheet, which keeps its own distance from the edge. */
  bottomSheet?: boolean;
}

/**
 * The price of an order and the button to the next step. It must be the last element of its screen,
 * because it adds the space at the bottom edge.
 */
export function PriceBar({
  finalPrice,
  isPricing,
  retryPrice,
  manualPriceCheck = false,
  withVas = false,
  order = {},
  disabled = false,
  pressNext,
  bottomSheet = false,
  ...look
}: PriceBarProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const hasAddOns = (order.vas_features?.length ?? 0) > 0;
  const space = bottomSheet ? undefined : { paddingBottom: Math.max(bottom, 12) };

  return (
    <View style={[styles.bar, baseStyles.bgUI7, { borderTopColor: colors.ui6 }, space]}>
      <View style={[formColumn, styles.column]}>
        {finalPrice && !manualPriceCheck && (
          <PriceRow
            finalPrice={finalPrice}
            isPricing={isPricing}
            retryPrice={retryPrice}
            explain={withVas && hasAddOns ? () => sheet.current?.present() : undefined}
          />
        )}
        {/* The next step has its button at the same place: a second press must not hit it. */}
        <ReadFirstButton
          size={48}
          icon="next"
          {...nextLook({ ...look, hasAddOns })}
          about={look.final ? finalPrice?.price : undefined}
          disabled={disabled && !look.final}
          pressed={pressNext}
        />
      </View>
      {/* If the bar is in a sheet itself, `push` keeps that sheet open below this one. */}
      <AppBottomSheet bottomSheetRef={sheet} stackBehavior="push">
        <PriceBreakdown order={order} close={() => sheet.current?.dismiss()} />
      </AppBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: 12, paddingHorizontal: 16, borderTopWidth: StyleSheet.hairlineWidth },
  column: { gap: 12 },
});

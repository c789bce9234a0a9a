import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderVasFeature } from '@/core/records/vasFeature';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';

interface AddOnSheetProps {
  sheetRef: Ref<SheetHandle>;
  addOn?: OrderVasFeature;
}

/** Says what an add-on of the order means for its writer. */
export function AddOnSheet({ sheetRef, addOn }: AddOnSheetProps) {
  return (
    <AppBottomSheet bottomSheetRef={sheetRef}>
      <View style={styles.sheet}>
        <AppText heading size={16} weight="semibold">
          {addOn?.name}:
        </AppText>
        <AppText>{addOn?.description}</AppText>
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: 166, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24, gap: 8 },
});

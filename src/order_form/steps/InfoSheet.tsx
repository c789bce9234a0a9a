import type { Ref } from 'react';
import { View } from 'react-native';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { stepStyles } from './stepStyles';

interface InfoSheetProps {
  sheetRef: Ref<SheetHandle>;
  /** A heading and the lines under it. */
  info: string[];
  hasBullets?: boolean;
}

/** Explains what is to be chosen. */
export function InfoSheet({ sheetRef, info: [heading, ...lines], hasBullets }: InfoSheetProps) {
  return (
    <AppBottomSheet bottomSheetRef={sheetRef} enableDynamicSizing>
      <View style={stepStyles.infoSheet}>
        <AppText heading size={18} weight="semibold" style={{ marginBottom: 8 }}>
          {heading}
        </AppText>
        {lines.map((line) => (
          <AppText key={line}>{hasBullets ? `• ${line}` : line}</AppText>
        ))}
      </View>
    </AppBottomSheet>
  );
}

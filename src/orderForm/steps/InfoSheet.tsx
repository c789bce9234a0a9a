import type { Ref } from 'react';
import { View } from 'react-native';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { BulletPoint } from '@/ui/text/BulletPoint';
import { stepStyles } from './stepStyles';

interface InfoSheetProps {
  sheetRef: Ref<SheetHandle>;
  /** A heading and the lines under it. */
  info: string[];
  hasBullets?: boolean;
}

/** Explains what is to be chosen. */
export function InfoSheet({ sheetRef, info: [heading, ...lines], hasBullets }: InfoSheetProps) {
  const Line = hasBullets ? BulletPoint : AppText;
  return (
    <AppBottomSheet bottomSheetRef={sheetRef} enableDynamicSizing>
      <View style={stepStyles.infoSheet}>
        <AppText heading size={16} weight="semibold" style={{ marginBottom: 8 }}>
          {heading}
        </AppText>
        {lines.map((line) => (
          <Line key={line}>{line}</Line>
        ))}
      </View>
    </AppBottomSheet>
  );
}

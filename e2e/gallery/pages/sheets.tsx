import { useEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import { Button } from '@/ui/button/Button';
import { actionSheet } from '@/ui/sheet/actionSheet';
import { ActionSheetHost } from '@/ui/sheet/ActionSheetHost';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { FloatingSheet } from '@/ui/sheet/FloatingSheet';
import { useThemeStyles } from '@/ui/theme';

function Question() {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <View style={[baseStyles.ph16, baseStyles.pb16, { gap: 12 }]}>
      <Text
        allowFontScaling={false}
        style={[txtStyles.fs18SemiBold, txtStyles.txtUI1, txtStyles.txtCenter]}
      >
        Keep the draft?
      </Text>
      <Text
        allowFontScaling={false}
        style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}
      >
        You can finish it whenever you like.
      </Text>
      <Button size={48} color="primary" txt="Keep it" />
      <Button size={48} color="neutral9" txt="Delete" />
    </View>
  );
}

export function SheetDetached() {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);
  return (
    <FloatingSheet detachModalRef={sheet} enableDynamicSizing>
      <Question />
    </FloatingSheet>
  );
}

export function SheetOfOptions() {
  useEffect(() => actionSheet(['New order form', 'Old order form', 'Cancel'], () => {}), []);
  return <ActionSheetHost />;
}

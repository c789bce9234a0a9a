import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Modal } from '@/platform/screen/topLayer';
import { Pressable } from '@/ui/button/Pressable';
import { useThemeStyles } from '@/ui/theme';

const GAP = 8;
const WIDTH = 220;

/** Where something stands in the window. */
export interface Anchor {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface PopoverProps {
  /** The element that the menu belongs to; null while the menu is closed. */
  anchor: Anchor | null;
  close: () => void;
  children: ReactNode;
}

/** A small menu above or below its anchor. A press anywhere else closes it. */
export function Popover({ anchor, close, children }: PopoverProps) {
  const { baseStyles } = useThemeStyles();
  const { width, height } = useWindowDimensions();
  if (!anchor) return null;
  const { x, y } = anchor;
  const isHigh = y + anchor.height / 2 < height / 2;
  const place = {
    left: Math.max(GAP, Math.min(x + (anchor.width - WIDTH) / 2, width - WIDTH - GAP)),
    ...(isHigh ? { top: y + anchor.height + GAP } : { bottom: height - y + GAP }),
  };
  return (
    <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={close}>
      <Pressable accessibilityLabel="Close" style={StyleSheet.absoluteFill} onPress={close} />
      <View role="menu" style={[styles.menu, baseStyles.bgUI7, baseStyles.brUI5, place]}>
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    width: WIDTH,
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
  },
});

import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  useBottomSheet,
} from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TopLayer } from '@/platform/screen/topLayer';
import { Pressable } from '@/ui/button/Pressable';
import { hasCardPage } from '@/ui/navigation/cardPages';

// The sheet's only snap point lies halfway to full opacity: the page is dimmed by half of this.
const BACKDROP_OPACITY = 1.2;

interface DrawnSheetProps extends BottomSheetModalProps {
  ref: Ref<BottomSheetModal>;
  /** Called as soon as the sheet can be opened. */
  drawn: () => void;
}

/** The sheet with its handle and the dimmed page behind it. */
export function DrawnSheet({ drawn, ...props }: DrawnSheetProps) {
  useEffect(drawn, [drawn]);
  return (
    <BottomSheetModal
      index={0}
      keyboardBlurBehavior="restore"
      containerComponent={Layer}
      backdropComponent={Backdrop}
      backgroundComponent={Background}
      handleComponent={Handle}
      // As one element the sheet would hide its own content from screen readers.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...props}
    />
  );
}

/** Sheets are drawn beside the pages, so a page that iOS presents as a card would cover them. */
function Layer({ children }: { children?: ReactNode }) {
  const [isCovered] = useState(hasCardPage);
  return isCovered ? <TopLayer>{children}</TopLayer> : children;
}

function Backdrop(props: BottomSheetBackdropProps) {
  const { close } = useBottomSheet();
  return (
    <BottomSheetBackdrop
      {...props}
      opacity={BACKDROP_OPACITY}
      disappearsOnIndex={-1}
      pressBehavior="none"
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      accessibilityHint={null}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={() => close()}
        style={StyleSheet.absoluteFill}
      />
    </BottomSheetBackdrop>
  );
}

function Handle(props: BottomSheetHandleProps) {
  return (
    <BottomSheetHandle
      {...props}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      accessibilityHint={null}
    />
  );
}

function Background({ style, pointerEvents }: BottomSheetBackgroundProps) {
  return <View pointerEvents={pointerEvents} style={[styles.background, style]} />;
}

const styles = StyleSheet.create({
  background: { borderRadius: 15 },
});

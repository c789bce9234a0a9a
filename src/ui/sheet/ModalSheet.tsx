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
import { NavigationContext } from '@react-navigation/native';
import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onBackPress } from '@/platform/backPress';
import { isMeantForFormer } from '@/platform/pressGuard';
import { Pressable } from '@/ui/button/Pressable';
import { useLiveContent } from './liveContent';
import { useSheetLife } from './useSheetLife';

// The sheet's one snap point lies halfway to the backdrop's full opacity.
const BACKDROP_OPACITY = 1.2;

/** What a sheet's reference offers: `useRef<SheetHandle>(null)`. */
export interface SheetHandle {
  present: () => void;
  dismiss: () => void;
  close: () => void;
  /** Gives the open sheet a height in points or in per cent of the screen. */
  snapToPosition: (height: number | string) => void;
}

export interface ModalSheetProps extends Omit<
  BottomSheetModalProps,
  'snapPoints' | 'index' | 'children'
> {
  sheetRef: Ref<SheetHandle>;
  snap?: number | string;
  children: ReactNode;
}

/** A sheet over a dimmed screen. It also closes on the back button and when its screen is left. */
export function ModalSheet({ sheetRef, snap, onChange, children, ...rest }: ModalSheetProps) {
  const { top } = useSafeAreaInsets();
  const screen = useContext(NavigationContext);
  const modal = useRef<BottomSheetModal>(null);
  const { present, dismiss, follow } = useSheetLife(modal);
  const [open, setOpen] = useState(false);
  const content = useLiveContent(children);
  // The library's own snapToPosition leaves the content at its old height and closes a modal sheet.
  const [askedHeight, askHeight] = useState<number | string>();
  const height = rest.enableDynamicSizing ? snap : (askedHeight ?? snap);

  const callbacks = follow({
    ...rest,
    onChange,
    onAnimate: (from, to, ...positions) => {
      setOpen(to >= 0);
      rest.onAnimate?.(from, to, ...positions);
    },
    onDismiss: () => {
      setOpen(false);
      rest.onDismiss?.();
    },
  });

  useImperativeHandle(sheetRef, () => ({
    present: () => {
      askHeight(undefined);
      // From the first moment on, also while it rises, the way back leads out of the sheet.
      setOpen(true);
      present();
    },
    dismiss,
    close: dismiss,
    snapToPosition: askHeight,
  }));

  useEffect(() => {
    if (open) return onBackPress(dismiss);
  }, [open, dismiss]);

  useEffect(() => screen?.addListener('blur', dismiss), [screen, dismiss]);

  return (
    <BottomSheetModal
      ref={modal}
      index={0}
      snapPoints={height === undefined ? undefined : [height]}
      topInset={top}
      keyboardBlurBehavior="restore"
      backdropComponent={Backdrop}
      backgroundComponent={Background}
      handleComponent={Handle}
      // As one element the sheet would hide its own content from screen readers.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      {...rest}
      {...callbacks}
    >
      {content}
    </BottomSheetModal>
  );
}

/** A sheet that has become lower leaves it under the finger: a second press there closes nothing. */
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
        onPress={() => {
          if (!isMeantForFormer()) close();
        }}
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

import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { NavigationContext } from '@react-navigation/native';
import {
  Activity,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { session } from '@/core/auth/session';
import { isSigningIn } from '@/core/navigation';
import { onBackPress } from '@/platform/touch/backPress';
import { DrawnSheet } from './DrawnSheet';
import { useLiveContent } from './liveContent';
import { SheetContext } from './sheetContext';
import { hostSheet } from './SheetHost';
import { useSheetLife } from './useSheetLife';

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

const OUT_OF_SIGHT = { backdropComponent: undefined, containerStyle: { display: 'none' } } as const;

/**
 * A sheet over a dimmed screen. It also closes on the back button and when its screen is left, but not
 * while its user signs in again above the pages: then it waits out of sight, with all that was typed.
 */
export function ModalSheet({ sheetRef, snap, onChange, children, ...rest }: ModalSheetProps) {
  const { top } = useSafeAreaInsets();
  const screen = useContext(NavigationContext);
  const modal = useRef<BottomSheetModal>(null);
  const { present, drawn, dismiss, follow } = useSheetLife(modal);
  const [open, setOpen] = useState(false);
  const [isUsed, setUsed] = useState(false);
  const [isWaiting, setWaiting] = useState(false);
  const key = useId();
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
      // The back button closes the sheet from the start, also while it is still rising.
      setOpen(true);
      setUsed(true);
      present();
    },
    dismiss,
    close: dismiss,
    snapToPosition: askHeight,
  }));

  useEffect(() => {
    if (open && !isWaiting) return onBackPress(dismiss);
  }, [open, isWaiting, dismiss]);

  useEffect(() => {
    const left = () => (session.isInterrupted && isSigningIn() ? setWaiting(true) : dismiss());
    return screen?.addListener('blur', left);
  }, [screen, dismiss]);
  useEffect(() => screen?.addListener('focus', () => setWaiting(false)), [screen]);

  const content = useLiveContent(
    <Activity mode={isWaiting ? 'hidden' : 'visible'}>
      <SheetContext value={{ isFixed: !rest.enableDynamicSizing }}>{children}</SheetContext>
    </Activity>,
  );
  const sheet = useLiveContent(
    isUsed && (
      <DrawnSheet
        ref={modal}
        drawn={drawn}
        snapPoints={height === undefined ? undefined : [height]}
        topInset={top}
        {...rest}
        {...callbacks}
        {...(isWaiting && OUT_OF_SIGHT)}
      >
        {content}
      </DrawnSheet>
    ),
  );
  useEffect(
    () => (isUsed ? hostSheet({ key, drawn: sheet, dismiss }) : undefined),
    [isUsed, key, sheet, dismiss],
  );
  return null;
}

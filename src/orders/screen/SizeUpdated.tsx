import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { FloatingSheet } from '@/ui/sheet/FloatingSheet';
import { FloatingSheetContent } from '@/ui/sheet/FloatingSheetContent';
import type { SheetHandle } from '@/ui/sheet/ModalSheet';

interface SizeUpdatedProps {
  /** A larger size has just been paid. */
  isTold: boolean;
  told: () => void;
}

/** Tells once that the order has grown. */
export function SizeUpdated({ isTold, told }: SizeUpdatedProps) {
  const sheet = useRef<SheetHandle>(null);
  const isFocused = useIsFocused();
  const tell = useEffectEvent(() => {
    sheet.current?.present();
    told();
  });
  useEffect(() => {
    if (isTold && isFocused) tell();
  }, [isTold, isFocused]);
  return (
    <FloatingSheet detachModalRef={sheet}>
      <FloatingSheetContent
        icon
        headerInfo="Assignment size updated!"
        info="The assignment size successfully updated!"
        btnText="Done"
        pressed={() => sheet.current?.dismiss()}
      />
    </FloatingSheet>
  );
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { DetachContent } from '@/ui/sheet/DetachContent';
import { DetachModal } from '@/ui/sheet/DetachModal';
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
    <DetachModal detachModalRef={sheet}>
      <DetachContent
        icon
        headerInfo="Assignment size updated!"
        info="The assignment size successfully updated!"
        btnText="Done"
        pressed={() => sheet.current?.dismiss()}
      />
    </DetachModal>
  );
}

import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { useState } from 'react';

type Callbacks = Pick<BottomSheetModalProps, 'onAnimate' | 'onChange' | 'onDismiss'>;

/**
 * Opens and closes a sheet at any time. The library never opens a sheet again that was dismissed
 * while it was closed or about to appear, and forgets an opening that comes while it closes.
 */
export function useSheetLife(modal: { current: BottomSheetModal | null }) {
  const [life] = useState(() => {
    let phase: 'closed' | 'coming' | 'shown' | 'leaving' = 'closed';
    let wanted = false;

    const present = () => {
      wanted = true;
      if (phase !== 'closed') return;
      phase = 'coming';
      modal.current?.present();
    };
    // The first opening draws the sheet, which takes a moment.
    const drawn = () => {
      if (phase === 'coming') modal.current?.present();
    };
    const dismiss = () => {
      wanted = false;
      if (phase !== 'shown' && phase !== 'leaving') return;
      phase = 'leaving';
      modal.current?.dismiss();
    };
    const moves = (to: number) => {
      const unwanted = phase === 'coming' && !wanted;
      // While the sheet is closing, only a new call to open it matters.
      if (phase !== 'leaving') wanted = to >= 0;
      phase = to < 0 ? 'leaving' : 'shown';
      if (unwanted) dismiss();
    };
    // With reduced motion, a sheet can move without an animation: then only `onChange` reports it.
    const stands = (at: number) => {
      if (phase === 'coming' || (phase === 'shown' && at < 0)) moves(at);
    };
    const dismissed = () => {
      phase = 'closed';
      if (wanted) present();
    };
    return { present, drawn, dismiss, moves, stands, dismissed };
  });

  const follow = ({ onAnimate, onChange, onDismiss }: Callbacks): Callbacks => ({
    onAnimate: (...positions) => {
      life.moves(positions[1]);
      onAnimate?.(...positions);
    },
    onChange: (...position) => {
      life.stands(position[0]);
      onChange?.(...position);
    },
    onDismiss: () => {
      life.dismissed();
      onDismiss?.();
    },
  });

  return { present: life.present, drawn: life.drawn, dismiss: life.dismiss, follow };
}

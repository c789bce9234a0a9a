import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '@/platform/screen/alert';

interface OpenQuestion {
  isAsked: boolean;
  /** The question is on the screen and need not come again. */
  asked: () => void;
  open: () => unknown;
}

/** Asks whether all writers may see a private order, as the link to it wished. */
export function useOpenQuestion({ isAsked, asked, open }: OpenQuestion) {
  const ask = useEffectEvent(() => {
    asked();
    showAlert(
      'Do you confirm switch this order to open?',
      'After switching, all available writers will see and may bid on your order.',
      [
        { text: 'Stay private', style: 'cancel' },
        { text: 'Switch to open', onPress: () => void open() },
      ],
    );
  });
  useEffect(() => {
    if (isAsked) ask();
  }, [isAsked]);
}

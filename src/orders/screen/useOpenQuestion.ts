import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

interface OpenQuestion {
  isAsked: boolean;
  /** Called when the question is shown, so that it is not asked again. */
  asked: () => void;
  open: () => unknown;
}

/** Asks whether to open a private order to all writers, for links that lead to this question. */
export function useOpenQuestion({ isAsked, asked, open }: OpenQuestion) {
  const ask = useEffectEvent(() => {
    asked();
    showAlert(
      'Do you confirm switch this order to open?',
      'After switching, all available writers will see and may bid on your order.',
      [
        { text: translate('SWITCH_TO_PUBLIC.BTN_CANCEL'), style: 'cancel' },
        { text: 'Switch to open', onPress: () => void open() },
      ],
    );
  });
  useEffect(() => {
    if (isAsked) ask();
  }, [isAsked]);
}

import { translate } from '@/core/texts';
import { showAlert } from '@/platform/alert';

interface Question {
  title: string;
  text: string;
  /** The button that does it. */
  yes: string;
  no?: string;
}

/** Asks before something is done that matters. */
export function confirm({ title, text, yes, no }: Question, act: () => unknown) {
  showAlert(title, text, [
    { text: no ?? translate('CANCEL'), style: 'cancel' },
    { text: yes, onPress: () => void act() },
  ]);
}

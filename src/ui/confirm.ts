import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

interface Question {
  title: string;
  text: string;
  /** The button that does it. */
  yes: string;
  no?: string;
  /** What the other button does, if anything. */
  refused?: () => unknown;
  destructive?: boolean;
}

/** Resolves with the answer. */
export const isConfirmed = (question: Omit<Question, 'refused'>) =>
  new Promise<boolean>((resolve) => {
    confirm({ ...question, refused: () => resolve(false) }, () => resolve(true));
  });

/** Asks before something is done that matters. */
export function confirm(question: Question, act: () => unknown) {
  const { title, text, yes, no = translate('CANCEL'), refused, destructive } = question;
  showAlert(title, text, [
    { text: no, style: 'cancel', onPress: refused && (() => void refused()) },
    { text: yes, style: destructive ? 'destructive' : undefined, onPress: () => void act() },
  ]);
}

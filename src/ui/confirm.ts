import { ValueSubject } from '@/core/live/subject';
import { translate } from '@/core/texts';
import { showAlert } from '@/platform/screen/alert';

interface Question {
  title: string;
  text: string;
  /** The text of the button that confirms. */
  yes: string;
  no?: string;
  /** What the other button does, if anything. */
  refused?: () => unknown;
  destructive?: boolean;
}

/** How many questions wait for their answer. `LoadingOverlay` makes way for them. */
export const openQuestions = new ValueSubject(0);

/** Asks a question and resolves with the answer, also while `LoadingOverlay` covers the screen. */
export async function userConfirms(question: Omit<Question, 'refused'>) {
  openQuestions.next(openQuestions.value + 1);
  const answer = await new Promise<boolean>((resolve) => {
    confirm({ ...question, refused: () => resolve(false) }, () => resolve(true));
  });
  openQuestions.next(openQuestions.value - 1);
  return answer;
}

/** Asks before something is done that matters. */
export function confirm(question: Question, act: () => unknown) {
  const { title, text, yes, no = translate('CANCEL'), refused, destructive } = question;
  showAlert(title, text, [
    { text: no, style: 'cancel', onPress: refused && (() => void refused()) },
    { text: yes, style: destructive ? 'destructive' : undefined, onPress: () => void act() },
  ]);
}

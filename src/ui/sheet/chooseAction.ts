import { translate } from '@/core/texts';
import { actionSheet } from './actionSheet';

export interface Choice {
  text: string;
  choose: () => unknown;
  destructive?: boolean;
}

/** Lets the user choose among things to do, or do nothing. */
export function chooseAction(choices: Choice[]) {
  const destructive = choices.findIndex((choice) => choice.destructive);
  actionSheet(
    [...choices.map(({ text }) => text), translate('CANCEL')],
    (index) => void choices[index]?.choose(),
    destructive < 0 ? undefined : destructive,
  );
}

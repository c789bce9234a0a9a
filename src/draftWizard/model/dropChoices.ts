import type { DraftFields } from '@/core/records/orderDraft';
import type { Wizard } from './useWizard';

type Name = keyof DraftFields;

/** Takes out what the draft has by now. */
export function dropChoices(
  choices: Wizard['choices'],
  isSaved: (name: Name, value: DraftFields[Name]) => boolean,
) {
  const left = Object.entries(choices.value).filter(
    ([name, value]) => !isSaved(name as Name, value),
  );
  choices.next(Object.fromEntries(left));
}

import { createContext, useContext } from 'react';
import { Constants } from '@/core/constants';
import type { ValueSubject } from '@/core/live/subject';
import { cleanText } from '@/core/orders/cleanText';
import type { AutoSavedDraft } from '@/core/orders/draft/AutoSavedDraft';
import type { DraftFields } from '@/core/records/orderDraft';

/** What the steps of one order share. */
export interface Wizard {
  draft: AutoSavedDraft;
  /** What was chosen in the steps and is not handed to the draft yet. */
  choices: ValueSubject<DraftFields>;
}

/** Hands the choices to the draft, without links and pictures: writers get none of them. */
export function handIn({ draft, choices }: Wizard) {
  const { description } = choices.value;
  const mayBePrivate = Constants.settingsValue?.available_private_order !== false;
  draft.take({
    ...choices.value,
    ...(description && { description: cleanText(description) }),
    // The customer may have lost the right to private orders. The last step shows this one as open.
    ...(!mayBePrivate && draft.fields.value.is_private && { is_private: false }),
  });
  choices.next({});
}

export const WizardContext = createContext<Wizard | null>(null);

export function useWizard() {
  const wizard = useContext(WizardContext);
  if (!wizard) throw new Error('A step stands outside of the wizard');
  return wizard;
}

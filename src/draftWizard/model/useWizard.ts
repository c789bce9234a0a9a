import { createContext, useContext } from 'react';
import type { ValueSubject } from '@/core/live/subject';
import type { Draft } from '@/core/orders/draft/Draft';
import type { DraftFields } from '@/core/records/orderDraft';

/** What the steps of one order share. */
export interface Wizard {
  draft: Draft;
  /** What was chosen in any step and the draft does not have yet. */
  choices: ValueSubject<DraftFields>;
  /** A writer to invite once the order is placed. */
  writer?: number;
}

export const WizardContext = createContext<Wizard | null>(null);

export function useWizard() {
  const wizard = useContext(WizardContext);
  if (!wizard) throw new Error('A step stands outside of the wizard');
  return wizard;
}

import { translate } from '@/core/texts';

export interface NextLook {
  /** The bar of the last step: its button places the order, or opens the add-ons before that. */
  final?: boolean;
  /** The bar of the add-ons, which can be passed over. */
  vasStep?: boolean;
  newForm?: boolean;
  buttonText?: string;
  hasAddOns?: boolean;
}

/** What the button of the price bar says, and in which color. */
export function nextLook({ final, vasStep, newForm, buttonText, hasAddOns }: NextLook) {
  const go = translate('DRAFT_ORDER.CONTINUE');
  if (!final) return { txt: buttonText ?? go, color: 'primary' } as const;
  if (vasStep && !hasAddOns) {
    return { txt: translate('DRAFT_ORDER.I_DONT_NEED'), color: 'neutral9' } as const;
  }
  const submit = newForm && translate('DRAFT_ORDER.SUBMIT_TO_WRITERS');
  const place = vasStep ? translate('DRAFT_ORDER.PLACE_AN_ORDER') : go;
  return { txt: submit || place, color: 'green' } as const;
}

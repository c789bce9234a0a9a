import { oneDecimal } from '@/core/orders/size/oneDecimal';
import type { QuantityTypeKey } from '@/core/records/directory';
import type { DraftFields } from '@/core/records/orderDraft';
import { type TextKey, translate } from '@/core/texts';

/** The type whose slides have no notes. */
export const PRESENTATION = 'PowerPoint Presentation';

const TITLES: Partial<Record<QuantityTypeKey, TextKey>> = {
  pages: 'DRAFT_ORDER.PAGES',
  slides: 'DRAFT_ORDER.SLIDES_QUANTITY',
  slides_with_notes: 'DRAFT_ORDER.SLIDES_QUANTITY',
  questions: 'DRAFT_ORDER.QUESTION_QUANTITY',
  tasks: 'DRAFT_ORDER.TASKS_QUANTITY',
};

/** What the size of an assignment is called. */
export const sizeTitle = (
  unit?: QuantityTypeKey | null,
  other: TextKey = 'DRAFT_ORDER.ASSIGNMENT_SIZE',
) => translate((unit && TITLES[unit]) ?? other);

/** The size in the row of its step. */
export function sizeValue({ quantity, words_count }: DraftFields, hasWords: boolean) {
  if (!quantity) return undefined;
  return `${oneDecimal(quantity)}${hasWords ? ` (±${words_count} words)` : ''}`;
}

/** Whether the row shows the words too. The older step shows them for most units. */
export function countsWords(unit?: QuantityTypeKey | null, typeTitle?: string, isOlder = false) {
  const isPresentation = typeTitle === PRESENTATION;
  if (!isOlder) return (unit === 'pages' || unit === 'slides_with_notes') && !isPresentation;
  return unit !== 'tasks' && unit !== 'questions' && !(unit === 'slides' && isPresentation);
}

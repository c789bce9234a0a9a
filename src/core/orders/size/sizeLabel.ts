import type { QuantityTypeKey } from '../../records/directory';
import { translate } from '../../texts';

const UNITS = {
  pages: 'DRAFT_ORDER.PAGES',
  slides: 'DRAFT_ORDER.SLIDES',
  slides_with_notes: 'DRAFT_ORDER.SLIDES',
  questions: 'DRAFT_ORDER.QUESTIONS',
  tasks: 'DRAFT_ORDER.TASKS',
  problems: 'DRAFT_ORDER.PROBLEMS',
  word_problems: 'DRAFT_ORDER.PROBLEMS',
} as const satisfies Partial<Record<QuantityTypeKey, string>>;

/** The label for the unit of a size. */
export function sizeLabel(unit: QuantityTypeKey | null | undefined, countsWords: boolean) {
  if (countsWords) {
    const isOfNotes = unit === 'slides_with_notes';
    return translate(isOfNotes ? 'DRAFT_ORDER.SPEAKER_NOTE_SLIDE' : 'DRAFT_ORDER.WORDS');
  }
  return unit && Object.hasOwn(UNITS, unit) ? translate(UNITS[unit]) : '';
}

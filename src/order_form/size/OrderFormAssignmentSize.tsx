/*
 * Edits the size of an assignment as a quantity, as words, or as both, depending on the unit of
 * its type. Stored values are turned into one Size state, which typing, stepping and spacing
 * change only through the functions of sizeRules. Leaving a field settles that state, and the save
 * button passes it through savedSize before it goes to savePress. The outer component only sets
 * the key that decides when the inner editor starts again.
 */
import { useState } from 'react';
import type { Spacing } from '@/core/records/directory';
import type { SizeType } from '@/core/records/order';
import type { AssignmentTypeDetails } from '@/core/records/orderDraft';
import { translate } from '@/core/texts';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { SaveBtn } from '../steps/SaveBtn';
import { LineSpacing } from './LineSpacing';
import { oneDecimal } from './oneDecimal';
import { SizeRow } from './SizeRow';
import { sendSizeEvents } from './sizeEvents';
import { sizeLabel } from './sizeLabel';
import {
  newSize,
  savedSize,
  settle,
  type Size,
  type SizeRules,
  type Space,
  stepQuantity,
  stepWords,
  typeQuantity,
  typeWords,
  withSpace,
  wordsOfPage,
} from './sizeRules';

/**
 * Compared with the title of the type and decides only whether the row for words is added. The
 * rules go by the unit key instead, through isApart.
 */
const WITH_NOTES = 'PowerPoint presentation with speaker notes';
const PAGES = 0;
const WORDS = 1;

export interface SavedSize {
  quantity: number;
  words_count: number;
  space: number;
  size_type?: SizeType;
}

export interface OrderFormAssignmentSizeProps {
  directorySpaces?: Partial<Spacing>[];
  size: {
    pages?: number | null;
    words?: number | null;
    space?: number | null;
    size_type?: SizeType | null;
  };
  assignmentType?: string;
  assignmentTypeCheck?: AssignmentTypeDetails;
  savePress: (size: SavedSize) => void;
}

/** How large the assignment is, in the unit of its type. A size that was stored anew starts it over. */
export function OrderFormAssignmentSize(props: OrderFormAssignmentSizeProps) {
  const { pages, words, space, size_type } = props.size;
  // The key joins the stored values, for example "3,825,1,Pages". When one of them changes the
  // editor is mounted anew, dropping its state; saving identical values keeps it. Null and
  // undefined both join as empty text.
  return <SizeEditor key={[pages, words, space, size_type].join()} {...props} />;
}

/**
 * Less than one page, or none, gives the whole newSize, whatever words and spacing are stored.
 * Missing or zero words take the default count, and a spacing other than 2 becomes 1.
 */
function storedSize({ pages, words, space }: OrderFormAssignmentSizeProps['size']): Size {
  if (!pages || pages < 1) return newSize;
  return { quantity: pages, words: words || newSize.words, space: space === 2 ? 2 : 1 };
}

function SizeEditor({
  directorySpaces = [],
  size: stored,
  assignmentType,
  assignmentTypeCheck,
  savePress,
}: OrderFormAssignmentSizeProps) {
  const unit = assignmentTypeCheck?.quantity_type_key;
  const isPaged = unit === 'pages';
  const rules: SizeRules = { spaces: directorySpaces, isApart: unit === 'slides_with_notes' };
  const [size, setSize] = useState(() => storedSize(stored));
  // Opens on words when at least one page is stored and its size type is anything but 'Pages', so
  // also when that type is missing. A new size opens on pages.
  const [mode, setMode] = useState(() =>
    isPaged && (stored.pages ?? 0) >= 1 && stored.size_type !== 'Pages' ? WORDS : PAGES,
  );
  const countsWords = isPaged && mode === WORDS;

  /** A change counts from the latest size, also within a quick series of taps. */
  const change =
    <Input,>(rule: (rules: SizeRules, size: Size, input: Input) => Size) =>
    (input: Input) =>
      setSize((latest) => rule(rules, latest, input));

  // The events get the size as it stands in the editor, while the order gets the one that
  // savedSize returns. A size type is added only for paged assignments.
  const saveSize = () => {
    const { isTooShort, size: saved } = savedSize(rules, size);
    sendSizeEvents(size, isTooShort);
    savePress({ ...saved, ...(isPaged && { size_type: countsWords ? 'Words' : 'Pages' }) });
  };

  // Zero words show as an empty field. Fewer words than one page holds at the current spacing mark
  // the field invalid.
  const words = {
    value: size.words ? String(size.words) : '',
    isInvalid: size.words < wordsOfPage(rules, size.space),
    type: change(typeWords),
    step: change(stepWords),
  };
  const quantity = {
    value: oneDecimal(size.quantity),
    type: change(typeQuantity),
    step: change(stepQuantity),
  };
  const left = () => setSize((latest) => settle(rules, latest));
  return (
    <>
      {isPaged && (
        <SegmentedControl
          values={[translate('DRAFT_ORDER.PAGES'), translate('DRAFT_ORDER.WORDS')]}
          selected={mode}
          select={setMode}
        />
      )}
      <SizeRow {...(countsWords ? words : quantity)} label={sizeLabel(unit, countsWords)} left={left} />
      {assignmentType === WITH_NOTES && (
        <SizeRow {...words} label={translate('DRAFT_ORDER.SPEAKER_NOTE_COUNT_SLIDE')} left={left} />
      )}
      {isPaged && <LineSpacing space={size.space} choose={change<Space>(withSpace)} />}
      <SaveBtn pressSave={saveSize} />
    </>
  );
}

import { useState } from 'react';
import { entryOf } from '@/core/orders/draft/draftFields';
import { oneDecimal } from '@/core/orders/size/oneDecimal';
import { sizeLabel } from '@/core/orders/size/sizeLabel';
import {
  savedSize,
  settle,
  type Size,
  type SizeRules,
  type Space,
  startingSize,
  stepQuantity,
  stepWords,
  typeQuantity,
  typeWords,
  withSpace,
  wordsOfPage,
} from '@/core/orders/size/sizeRules';
import type { DraftFields } from '@/core/records/orderDraft';
import { translate } from '@/core/texts';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { SizeStepper } from '@/ui/size/SizeStepper';
import { useOrderForm } from '../model/useOrderForm';
import { SaveStepButton } from '../steps/SaveStepButton';
import { LineSpacing } from './LineSpacing';
import { sendSizeEvents } from './sizeTracking';

const WITH_NOTES = 'PowerPoint presentation with speaker notes';
const PAGES = 0;
const WORDS = 1;

/** How large the assignment is, in the unit of its type. Another unit starts the editor again. */
export function SizeStep() {
  const { assignmentTypeCheck } = useOrderForm();
  return <SizeEditor key={assignmentTypeCheck?.quantity_type_key} />;
}

function SizeEditor() {
  const { model, fields, directoryInfo, assignmentTypeCheck } = useOrderForm();
  const unit = assignmentTypeCheck?.quantity_type_key;
  const isPaged = unit === 'pages';
  const { spaces = [] } = directoryInfo;
  const rules: SizeRules = { spaces, isApart: unit === 'slides_with_notes' };
  const [size, setSize] = useState(() => startingSize(fields));
  const [mode, setMode] = useState(() =>
    isPaged && (fields.quantity ?? 0) >= 1 && fields.size_type !== 'Pages' ? WORDS : PAGES,
  );
  const countsWords = isPaged && mode === WORDS;

  /** Uses the latest size, because several taps can come before the next drawing. */
  const change =
    <Input,>(rule: (rules: SizeRules, size: Size, input: Input) => Size) =>
    (input: Input) =>
      setSize((latest) => rule(rules, latest, input));

  const values = (): DraftFields => {
    const size_type = countsWords ? 'Words' : 'Pages';
    return { ...savedSize(rules, size).size, ...(isPaged && { size_type }) };
  };
  const saveSize = () => {
    sendSizeEvents(size, savedSize(rules, size).isTooShort);
    model.saveStep('quantity', values());
  };

  const words = {
    value: size.words ? String(size.words) : '',
    isInvalid: size.words < wordsOfPage(rules, size.space),
    typed: change(typeWords),
    step: change(stepWords),
  };
  const quantity = {
    value: oneDecimal(size.quantity),
    typed: change(typeQuantity),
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
      <SizeStepper
        {...(countsWords ? words : quantity)}
        label={sizeLabel(unit, countsWords)}
        fieldLeft={left}
      />
      {entryOf('product', fields.product, directoryInfo)?.title === WITH_NOTES && (
        <SizeStepper
          {...words}
          label={translate('DRAFT_ORDER.SPEAKER_NOTE_COUNT_SLIDE')}
          fieldLeft={left}
        />
      )}
      {isPaged && <LineSpacing space={size.space} choose={change<Space>(withSpace)} />}
      <SaveStepButton values={values} pressSave={saveSize} />
    </>
  );
}

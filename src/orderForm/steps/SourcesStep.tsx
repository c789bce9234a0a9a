import { useRef, useState } from 'react';
import { entriesFor, entryOf } from '@/core/orders/draft/draftFields';
import type { DirectoryEntry } from '@/core/records/directory';
import { translate } from '@/core/texts';
import { choiceRows } from '@/ui/choice/choiceRows';
import { ChoiceSheet } from '@/ui/choice/ChoiceSheet';
import { PickField } from '@/ui/input/PickField';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import type { OrderFormStep } from '../model/orderFormStep';
import { STYLE_TITLE } from '../model/stepTexts';
import { useOrderForm } from '../model/useOrderForm';
import { SaveStepButton } from './SaveStepButton';
import { StepHeading } from './StepHeading';
import { sendStepEvent } from './stepTracking';

const STYLES_HEIGHT = 640;

/** Asks how many sources the paper needs and how it cites them; both are optional. */
export function SourcesStep({ step }: { step: OrderFormStep }) {
  const { model, fields, order, directoryInfo } = useOrderForm();
  const sourcesSheet = useRef<SheetHandle>(null);
  const stylesSheet = useRef<SheetHandle>(null);
  const [sources, setSources] = useState(fields.number_of_sources ?? null);
  const [style, setStyle] = useState(fields.style ?? null);
  const styleTitle = entryOf('style', style, directoryInfo)?.title;
  const isSkipped = sources === null && style === null;

  const values = () => ({ number_of_sources: sources, style });
  const saveSourceStyle = () => {
    if (sources !== null) sendStepEvent('of_number_sources', step, { click_text: sources, order });
    if (style !== null) sendStepEvent('of_citation_style', step, { click_text: styleTitle, order });
    if (isSkipped) sendStepEvent('of_click_skip_button', step, { button_text: 'Skip', order });
    model.saveStep('number_of_sources', values());
  };

  return (
    <>
      <PickField
        caption="hidden"
        label={translate('DRAFT_INSTRUCTION.SOURCES_PLACEHOLDER')}
        value={entryOf('number_of_sources', sources, directoryInfo)?.title}
        open={() => sourcesSheet.current?.present()}
      />
      <StepHeading step={{ ...step, title: 'Style' }} />
      <PickField
        caption="hidden"
        label={translate('DRAFT_INSTRUCTION.STYLE_PLACEHOLDER')}
        value={styleTitle}
        open={() => stylesSheet.current?.present()}
      />
      <SaveStepButton skipBtn={isSkipped} values={values} pressSave={saveSourceStyle} />
      <ChoiceSheet<DirectoryEntry>
        sheet={sourcesSheet}
        title={translate('DRAFT_INSTRUCTION.SOURCES')}
        rowsFor={() => choiceRows([{ options: entriesFor('number_of_sources', directoryInfo) }])}
        isChosen={({ value }) => value === sources}
        choose={({ value }) => setSources(value)}
      />
      <ChoiceSheet<DirectoryEntry>
        sheet={stylesSheet}
        snap={STYLES_HEIGHT}
        title={STYLE_TITLE}
        rowsFor={() => choiceRows([{ options: entriesFor('style', directoryInfo) }])}
        isChosen={({ value }) => value === style}
        choose={({ value }) => setStyle(value)}
      />
    </>
  );
}

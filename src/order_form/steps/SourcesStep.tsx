import { useRef, useState } from 'react';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import type { StepEditorInputs } from '../model/stepInputs';
import { HeaderInfo } from './HeaderInfo';
import { SaveBtn } from './SaveBtn';
import { SelectorSheet } from './SelectorSheet';
import { SelectorTab } from './SelectorTab';
import { sendStepEvent } from './stepEvents';

const STYLES_HEIGHT = 640;

/** How many sources the paper needs and how it cites them; both may stay open. */
export function SourcesStep({ data, index, order, setValue }: StepEditorInputs) {
  const sheet = useRef<SheetHandle>(null);
  const [openList, setOpenList] = useState<'number_of_sources' | 'style'>();
  const [sources, setSources] = useState(data.number_of_sources?.value ?? null);
  const [style, setStyle] = useState(data.style?.value ?? null);
  const isSkipped = !sources && !style;

  const open = (list: typeof openList) => {
    setOpenList(list);
    sheet.current?.present();
  };

  const saveSourceStyle = () => {
    if (sources) sendStepEvent('of_number_sources', data, { click_text: sources.value, order });
    if (style) sendStepEvent('of_citation_style', data, { click_text: style.title, order });
    if (isSkipped) sendStepEvent('of_click_skip_button', data, { button_text: 'Skip', order });
    setValue(index, data, { number_of_sources: sources, style });
  };

  const selector =
    openList === 'style'
      ? {
          title: data.secondTitleStyle ?? '',
          directoryTypes: data.directoryTypesStyles,
          selectValue: style,
          pressSelect: setStyle,
          snap: STYLES_HEIGHT,
        }
      : {
          title: data.secondTitle ?? '',
          directoryTypes: data.directoryTypes,
          selectValue: sources,
          pressSelect: setSources,
        };

  return (
    <>
      <SelectorTab
        item={{ selectorTitle: 'Select number of sources' }}
        selected={sources}
        onPress={() => open('number_of_sources')}
      />
      <HeaderInfo data={data} styleFlag />
      <SelectorTab
        item={{ selectorTitle: 'Select style' }}
        selected={style}
        onPress={() => open('style')}
      />
      <SaveBtn skipBtn={isSkipped} pressSave={saveSourceStyle} />
      <SelectorSheet sheet={sheet} data={data} {...selector} />
    </>
  );
}

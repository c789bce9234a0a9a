/*
 * Edits a step whose value is one directory entry, with flag naming the field to read and save.
 * Without a selector title all entries show as chips; with one, a tab opens the full list in a
 * sheet, above either the popular chips or a field for a custom type's name. Chips and sheet share
 * one handler, which sends the event and then saves through setValue, except that the type Other
 * waits for its name. Picking a listed assignment type also adapts the step for the number of
 * sources.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Constants } from '@/core/constants';
import type { DirectoryEntry } from '@/core/records/directory';
import { translate } from '@/core/texts';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { isThesis } from '../model/sizeUnit';
import { positionOf } from '../model/stepFlow';
import type { StepEditorInputs } from '../model/stepInputs';
import { InputBlock } from './InputBlock';
import { SelectFormItemCard } from './SelectFormItemCard';
import { SelectorSheet } from './SelectorSheet';
import { SelectorTab } from './SelectorTab';
import { sendStepEvent } from './stepEvents';
import { stepStyles } from './stepStyles';

/**
 * The keys are also the flags that the component accepts, so a new kind of step needs its event
 * name here.
 */
const EVENTS = {
  product: 'of_assignment_type',
  service: 'of_service_type',
  level: 'of_work_level',
  language: 'of_language',
  subject: 'of_subject',
} as const;

/** The assignment type that the customer names. */
const isOther = (entry?: DirectoryEntry | null) => entry?.value === 17 && entry.title === 'Other';
/** As many sources every assignment type may have. */
const MOST_SOURCES = 30;

/** The editor of a step that holds one entry of the directory. */
export function DirectoryStep(props: StepEditorInputs & { flag: keyof typeof EVENTS }) {
  const { flag, data, index, formStep, order, directoryInfo, vasList, setValue } = props;
  const sheet = useRef<SheetHandle>(null);
  const isSubject = flag === 'subject';
  const saved = data[flag]?.value;
  // Read from the saved step on mount, so a custom type that was saved before shows its name field
  // at once.
  const [customType, setCustomType] = useState(() => {
    const type = data.product?.value;
    return isOther(type) ? type : null;
  });

  /** A thesis may have more sources than the other types. */
  const offerSources = (type: DirectoryEntry) => {
    const at = positionOf(formStep, 'number_of_sources');
    const sources = formStep[at];
    const count = sources?.number_of_sources?.value?.value ?? 0;
    // For an essay, 31 sources are cleared and 30 are kept; a thesis keeps either. A missing step
    // or an unset count, taken as 0, clears nothing.
    if (sources && !isThesis(type) && count > MOST_SOURCES) {
      setValue(at, sources, { number_of_sources: null });
    }
    // Must run before the next line, which hands the updated Constants.directoryValue to the form.
    // That object is built anew, so vasList has to be added to it.
    Constants.updateDirectory(isThesis(type));
    props.setDirectoryInfo({ ...Constants.directoryValue, vasList });
  };

  const handlePressSelect = (entry: DirectoryEntry) => {
    // Only events about the subject carry the order; for the other flags this is false, and
    // spreading false adds nothing.
    const named = isSubject && { order };
    sendStepEvent(EVENTS[flag], data, { click_text: entry.title, ...named });
    if (flag !== 'product') {
      // A subject is saved as its title alone, the others as the whole entry. This is why the
      // saved value can be a string when the chips look for the selected one.
      setValue(index, data, { [flag]: isSubject ? entry.title : entry });
    } else if (isOther(entry)) {
      // Nothing is saved yet: the name field appears, and its save stores the type and the name
      // together.
      setCustomType(entry);
    } else {
      // Sources are dealt with first, so a count that is too high is cleared before the new type
      // is saved. The null then removes the name of an earlier custom type.
      offerSources(entry);
      setValue(index, data, { product: entry, category_other_description: null });
    }
  };

  const chips = (entries: DirectoryEntry[] = []) => (
    <View role="radiogroup" aria-label={data.title} style={stepStyles.chips}>
      {entries.map((entry) => (
        <SelectFormItemCard
          key={entry.value}
          data={entry}
          selected={typeof saved === 'string' ? saved : saved?.value}
          selectPress={handlePressSelect}
        />
      ))}
    </View>
  );

  if (!data.selectorTitle) return chips(data.directoryTypes);
  return (
    <>
      <SelectorTab
        item={data}
        selected={customType ?? saved}
        subject={isSubject}
        onPress={() => sheet.current?.present()}
      />
      {customType ? (
        <InputBlock
          data={data.category_other_description?.value}
          placeholder={translate('DRAFT_ORDER.YOUR_ASSIGNMENT')}
          error="Assignment type is required."
          pressSave={(text) =>
            setValue(index, data, { product: customType, category_other_description: text })
          }
          handleErrorEvent={(error_type) =>
            sendStepEvent('of_error_assignment_type', data, { error_type, order })
          }
        />
      ) : (
        <>
          <AppText size={12} tone="second">
            Popular:
          </AppText>
          {chips(data.popular as DirectoryEntry[])}
        </>
      )}
      <SelectorSheet
        sheet={sheet}
        data={data}
        title={data.title}
        directoryGroup={data.directoryGroup}
        directoryTypes={isSubject ? directoryInfo.subjects : data.directoryTypes}
        selectValue={customType ?? saved}
        pressSelect={handlePressSelect}
      />
    </>
  );
}

import Search from 'lucide-react-native/icons/search';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { entryOf } from '@/core/orders/draft/draftFields';
import type { DirectoryEntry } from '@/core/records/directory';
import { translate } from '@/core/texts';
import { ChoiceSheet } from '@/ui/choice/ChoiceSheet';
import { PickField } from '@/ui/input/PickField';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { OrderFormStep } from '../model/orderFormStep';
import { OTHER_TYPE } from '../model/sizeUnit';
import { type DirectoryFlag, stepOptions } from '../model/stepOptions';
import { useOrderForm } from '../model/useOrderForm';
import { subjectRows, typeRows } from './directoryRows';
import { LineEditor } from './LineEditor';
import { OptionChip } from './OptionChip';
import { stepStyles } from './stepStyles';
import { sendStepEvent } from './stepTracking';

const EVENTS = {
  product: 'of_assignment_type',
  service: 'of_service_type',
  level: 'of_work_level',
  language: 'of_language',
  subject: 'of_subject',
} as const satisfies Record<DirectoryFlag, string>;

const isOther = ({ value, title }: DirectoryEntry) => value === OTHER_TYPE && title === 'Other';

interface DirectoryStepProps {
  step: OrderFormStep;
  flag: DirectoryFlag;
}

/** The editor of a step that holds one entry of the directory. */
export function DirectoryStep({ step, flag }: DirectoryStepProps) {
  const { model, fields, order, directoryInfo } = useOrderForm();
  const { colors } = useThemeStyles();
  const sheet = useRef<SheetHandle>(null);
  const isSubject = flag === 'subject';
  const saved = isSubject ? fields.subject : entryOf(flag, fields[flag], directoryInfo)?.title;
  const [customType, setCustomType] = useState(() => {
    const type = flag === 'product' && entryOf(flag, fields.product, directoryInfo);
    return type && isOther(type) ? type : null;
  });
  const chosen = customType?.title ?? saved;

  const choose = (entry: DirectoryEntry) => {
    const told = isSubject && { order };
    sendStepEvent(EVENTS[flag], step, { click_text: entry.title, ...told });
    if (isSubject) model.saveStep(flag, { subject: entry.title });
    else if (flag !== 'product') model.saveStep(flag, { [flag]: entry.value });
    else if (isOther(entry)) {
      setCustomType(entry);
      // Until "Other" has a name, the step is unanswered: the former type must not be ordered.
      model.ask(flag);
    } else model.saveStep(flag, { product: entry.value, category_other_description: null });
  };

  const named = (text: string) => ({
    product: customType?.value,
    category_other_description: text,
  });

  const chips = (
    <View role="radiogroup" aria-label={step.title} style={stepStyles.chips}>
      {stepOptions(flag, directoryInfo).chips.map((entry) => (
        <OptionChip
          key={entry.value}
          entry={entry}
          isChosen={entry.title === saved}
          choose={() => choose(entry)}
        />
      ))}
    </View>
  );

  if (!step.selectorTitle) return chips;
  return (
    <>
      <PickField
        caption="hidden"
        label={step.selectorTitle}
        value={chosen}
        {...(isSubject && { picture: <Search size={20} color={colors.ui2} />, icon: null })}
        open={() => sheet.current?.present()}
      />
      {customType ? (
        <LineEditor
          data={fields.category_other_description}
          placeholder={translate('DRAFT_ORDER.YOUR_ASSIGNMENT')}
          error="Assignment type is required."
          values={named}
          pressSave={(text) => model.saveStep(flag, named(text))}
          handleErrorEvent={(error_type) =>
            sendStepEvent('of_error_assignment_type', step, { error_type, order })
          }
        />
      ) : (
        <>
          <AppText size={12} tone="second">
            Popular:
          </AppText>
          {chips}
        </>
      )}
      <ChoiceSheet<DirectoryEntry>
        hasSearch
        sheet={sheet}
        title={step.title}
        rowsFor={(search) => (isSubject ? subjectRows : typeRows)(directoryInfo, search)}
        isChosen={({ title }) => title === chosen}
        choose={choose}
      />
    </>
  );
}

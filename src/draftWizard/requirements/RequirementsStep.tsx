import { entryOf, type ListedField } from '@/core/orders/draft/draftFields';
import type { DirectoryEntry } from '@/core/records/directory';
import { translate } from '@/core/texts';
import { OTHER_TYPE } from '@/orderForm/model/sizeUnit';
import { leaveStep } from '../kit/leaveStep';
import { StepPage } from '../kit/StepPage';
import { StepRow, StepTextRow } from '../kit/StepRow';
import { useScreenView } from '../kit/useScreenView';
import { useOpen } from '../model/useOpen';
import { usePrice } from '../model/usePrice';
import { useStep } from '../model/useStep';
import { sendWizardEvent } from '../model/wizardTracking';
import { typeChange } from './typeChange';

const screen_name = 'Order Second Screen';

const ROWS = [
  { field: 'language', text: 'LANGUAGE', route: 'LanguagesScreen' },
  { field: 'service', text: 'SERVICE', route: 'ServicesScreen' },
  { field: 'level', text: 'EDUCATION_LEVEL', route: 'EducationLevel' },
  { field: 'product', text: 'ASSIGNMENT_TYPE', route: 'AssignmentType' },
] as const satisfies { field: ListedField; text: string; route: string }[];

interface RequirementsStepProps {
  next: 'ThirdStepRequir' | 'SecondRequirementsScreen';
  /** The older step does not ask for the level and sends no screen view. */
  isOlder?: boolean;
}

/** What kind of paper it is. */
export function RequirementsStep({ next, isOlder = false }: RequirementsStepProps) {
  const open = useOpen();
  const step = useStep('language', 'service', 'level', 'product');
  const { fields, refused, directory, order } = step;
  const rows = ROWS.filter(({ field }) => !(isOlder && field === 'level'));
  const isOther = fields.product === OTHER_TYPE;
  const isValid =
    rows.every(({ field }) => entryOf(field, fields[field], directory)) &&
    (!isOther || Boolean(fields.category_other_description?.trim()));
  const price = usePrice(step, { isValid, withAddOns: isOlder });
  useScreenView(isOlder ? undefined : screen_name);

  const choose = (field: ListedField, { value }: DirectoryEntry) => {
    if (field !== 'product') return step.change({ [field]: value });
    const former = { ...fields, number_of_sources: order?.number_of_sources };
    return step.change(typeChange(value, former, directory));
  };

  const pressNext = async () => {
    if (!isOlder) sendWizardEvent('of_next_step_2', { screen_name });
    if (await step.save()) open(next);
  };

  return (
    <StepPage
      step={step}
      progress={22}
      title={translate('DRAFT_ORDER.CHOOSE_MOST_SUITABLE')}
      goHome={() => leaveStep(step)}
      {...price}
      disabled={!isValid || price.isPricing}
      pressNext={pressNext}
    >
      {rows.map(({ field, text, route }) => (
        <StepRow
          key={field}
          butName={translate(`DRAFT_ORDER.${isOlder && field === 'service' ? 'ORDER_TYPE' : text}`)}
          title={entryOf(field, fields[field], directory)?.title}
          refusal={refused[field]}
          onPress={() =>
            open(route, {
              value: fields[field],
              goBackAction: (entry) => choose(field, entry),
            })
          }
        />
      ))}
      {isOther && (
        <StepTextRow
          butName={translate('DRAFT_ORDER.WRITE_YOUR_ASSIGNMENT_TYPE')}
          placeholder={translate('DRAFT_ORDER.YOUR_ASSIGNMENT')}
          value={fields.category_other_description ?? ''}
          refusal={refused.category_other_description}
          change={(text) => step.change({ category_other_description: text || null })}
        />
      )}
    </StepPage>
  );
}

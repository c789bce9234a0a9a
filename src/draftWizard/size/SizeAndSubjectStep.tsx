import { Constants } from '@/core/constants';
import { entryOf, isPriceable, type ListedField } from '@/core/orders/draft/draftFields';
import { refusalOf } from '@/core/orders/draft/refusedFields';
import type { DirectoryEntry } from '@/core/records/directory';
import { translate } from '@/core/texts';
import { isThesis } from '@/orderForm/model/sizeUnit';
import { leaveStep } from '../kit/leaveStep';
import { StepPage } from '../kit/StepPage';
import { StepRow } from '../kit/StepRow';
import { useScreenView } from '../kit/useScreenView';
import { useOpen } from '../model/useOpen';
import { usePrice } from '../model/usePrice';
import { useStep } from '../model/useStep';
import { useTypeDetails } from '../model/useTypeDetails';
import { sendWizardEvent } from '../model/wizardTracking';
import { sourcesTitle } from '../pickers/pickerKinds';
import { CategoryRows, categoryOf } from './CategoryRows';
import { countsWords, sizeTitle, sizeValue } from './sizeTitle';
import { useNewDraft } from './useNewDraft';
import { useOlderSubject } from './useOlderSubject';

const screen_name = 'Order Third Screen';

/** What the paper is about, how large it is and what it is based on. The draft is made here. */
export function SizeAndSubjectStep({ isOlder = false }: { isOlder?: boolean }) {
  const open = useOpen();
  const step = useStep('subject', 'quantity', 'number_of_sources');
  const { fields, refused, directory, order } = step;
  const { isMaking, retry } = useNewDraft();
  const { quantity_type_key: unit, fields: details = [] } = useTypeDetails(fields.product);
  const type = entryOf('product', fields.product, directory);
  const canBePriced = isPriceable(fields) && !(isOlder && categoryOf(step).isMissing);
  const isComplete = canBePriced && (isOlder || Boolean(fields.subject));
  const price = usePrice(step, { isValid: canBePriced, withAddOns: isOlder });
  useScreenView(isOlder ? undefined : screen_name);
  useOlderSubject(step, isOlder);

  const isShown = (key: string) =>
    !details.some(({ key_field, is_visible }) => key_field === key && !is_visible);
  const titleOf = (field: ListedField) => entryOf(field, fields[field], directory);
  const choose = (field: ListedField) => ({
    value: fields[field],
    goBackAction: ({ value }: DirectoryEntry) => step.change({ [field]: value }),
  });
  const sources = titleOf('number_of_sources');

  /** Reads the recent subjects again, which now include the one that the customer has typed. */
  const readSubjects = async () => {
    await Constants.getDirectory();
    Constants.updateDirectory(isThesis(type));
  };

  const pressNext = async () => {
    if (!isOlder) sendWizardEvent('of_next_step_3', { screen_name });
    const isNewSubject =
      step.isChanged && !directory?.subjects.some(({ title }) => title === fields.subject);
    if (!(await step.save())) return;
    if (!isOlder && isNewSubject && !(await step.run(readSubjects))) return;
    open('OrderDetailsScreen');
  };

  return (
    <StepPage
      step={step}
      progress={50}
      title={translate('DRAFT_ORDER.CHOOSE_MOST_SUITABLE')}
      goHome={() => leaveStep(step)}
      {...price}
      {...(!order?.status && { finalPrice: { price: 0 }, isPricing: isMaking, retryPrice: retry })}
      disabled={!isComplete || price.isPricing || !order?.status}
      pressNext={pressNext}
    >
      {isOlder && (
        <StepRow
          butName={translate('DRAFT_ORDER.ACADEMIC_LEVEL')}
          title={titleOf('level')?.title}
          onPress={() => open('EducationLevel', choose('level'))}
        />
      )}
      {isOlder ? (
        <CategoryRows step={step} />
      ) : (
        <StepRow
          butName={translate('DRAFT_ORDER.SEC_SUBJECT')}
          title={fields.subject ?? undefined}
          refusal={refused.subject}
          onPress={() =>
            open('Subject', {
              value: fields.subject,
              goBackAction: ({ title }) => step.change({ subject: title }),
            })
          }
        />
      )}
      <StepRow
        butName={sizeTitle(unit, isOlder ? 'DRAFT_ORDER.PAGES' : undefined)}
        title={sizeValue(fields, countsWords(unit, type?.title, isOlder))}
        refusal={refusalOf('quantity', refused)}
        onPress={() =>
          open('AssignmentSize', {
            size: fields,
            unit: unit ?? 'pages',
            typeTitle: type?.title,
            goBackAction: step.change,
          })
        }
      />
      {isShown('style') && (
        <StepRow
          butName={translate('DRAFT_ORDER.CITATION_STYLE')}
          title={titleOf('style')?.title}
          refusal={refused.style}
          onPress={() => open('CitationStyle', choose('style'))}
        />
      )}
      {isShown('sources') && (
        <StepRow
          butName={translate(isOlder ? 'DRAFT_ORDER.SOURCES' : 'DRAFT_ORDER.NUMBER_OF_SOURCES')}
          title={sources && sourcesTitle(sources)}
          refusal={refused.number_of_sources}
          onPress={() =>
            open(isOlder ? 'SecondNumberOfSources' : 'NumberOfSource', choose('number_of_sources'))
          }
        />
      )}
    </StepPage>
  );
}

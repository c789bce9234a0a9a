import { entryOf } from '@/core/orders/draft/draftFields';
import { shortened } from '@/core/orders/shortened';
import type { DirectoryEntry } from '@/core/records/directory';
import { translate } from '@/core/texts';
import { StepRow, StepTextRow } from '../kit/StepRow';
import { useOpen } from '../model/useOpen';
import type { Step } from '../model/useStep';

/** The category of all subjects that the directory doesn't list. */
const OTHER = 88;
const LONGEST = 50;

/** The subject as the older step asks for it: one of the list, or the customer's own words. */
export function categoryOf({ fields, order = {} }: Step) {
  const { category = order.category, subject_other_description = order.subject_other_description } =
    fields;
  const words = subject_other_description ?? '';
  const isOther = category === OTHER;
  return { category, words, isOther, isMissing: isOther && !words.trim() };
}

export function CategoryRows({ step }: { step: Step }) {
  const open = useOpen();
  const { directory, change, refused } = step;
  const { category, words, isOther } = categoryOf(step);

  const choose = ({ value, title }: DirectoryEntry) => {
    const isListed = entryOf('category', value, directory) !== undefined;
    change(
      isListed
        ? { category: value, subject_other_description: null }
        : { category: OTHER, subject_other_description: shortened(title, LONGEST) },
    );
  };

  return (
    <>
      <StepRow
        butName={translate('DRAFT_ORDER.SUBJECT')}
        title={entryOf('category', category, directory)?.title}
        refusal={refused.category}
        onPress={() => open('Subject', { value: category, goBackAction: choose })}
      />
      {isOther && (
        <StepTextRow
          butName={`*${translate('DRAFT_ORDER.WRITE_YOUR_SUBJECT')}:`}
          placeholder={translate('DRAFT_ORDER.WRITE_YOUR_SUBJECT_REQUIRED')}
          maxLength={LONGEST}
          value={words}
          refusal={refused.subject_other_description}
          change={(text) => change({ category: OTHER, subject_other_description: text || null })}
        />
      )}
    </>
  );
}

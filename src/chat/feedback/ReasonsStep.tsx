import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { RateReason } from '@/core/records/chat';
import { Input } from '@/ui/input/Input';
import { FeedbackQuestion } from './FeedbackQuestion';
import { ReasonItem } from './ReasonItem';

interface ReasonsStepProps {
  /** Those offered for the chosen mark. */
  reasons: RateReason[];
  goBack: () => void;
  btnPress: (answer: 'skip' | 'submit', reasons?: string[], comment?: string) => unknown;
}

/** Asks for one reason and a comment. */
export function ReasonsStep({ reasons, goBack, btnPress }: ReasonsStepProps) {
  const [chosen, setChosen] = useState<string>();
  const [comment, setComment] = useState('');
  return (
    <FeedbackQuestion
      text="Can you describe your experience in more detail?"
      goBack={goBack}
      skip={() => btnPress('skip')}
      next={{
        text: 'Submit',
        press: () => btnPress('submit', chosen === undefined ? [] : [chosen], comment),
      }}
    >
      <BottomSheetScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.reasons}
      >
        {reasons.map(({ code, description }) => (
          <ReasonItem
            key={code}
            text={description}
            isSelected={code === chosen}
            item={code}
            select={() => setChosen(code === chosen ? undefined : code)}
          />
        ))}
        <Input
          value={comment}
          placeholder="Comment (optional)"
          autoCapitalize="none"
          changeInput={setComment}
          formInput
        />
      </BottomSheetScrollView>
    </FeedbackQuestion>
  );
}

const styles = StyleSheet.create({ reasons: { gap: 8, paddingVertical: 16 } });

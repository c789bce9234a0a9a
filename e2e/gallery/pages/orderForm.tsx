import { useState } from 'react';
import { View } from 'react-native';
import { StepRow } from '@/draftWizard/kit/StepRow';
import { VisibilityCard } from '@/draftWizard/visibility/VisibilityCard';
import { OwnPromoCodeCard } from '@/orderForm/promocodes/OwnPromoCodeCard';
import { PromoCodeOption } from '@/orderForm/promocodes/PromoCodeOption';
import { OptionChip } from '@/orderForm/steps/OptionChip';
import { stepStyles } from '@/orderForm/steps/stepStyles';
import { PickField } from '@/ui/input/PickField';
import { Sample } from '../Sample';

const nothing = () => undefined;

const code = {
  id: 1,
  promocode: 'FRIENDS20',
  discount: 20,
  expiration_date: '2030-03-05T15:07:00Z',
  available: 3,
};

const languages = [
  { value: 1, title: 'English (US)', country: 'US' },
  { value: 2, title: 'Spanish', country: 'ES' },
  { value: 3, title: 'Another one' },
];

/** The inputs of the order form. */
export function OrderFormParts() {
  const [language, setLanguage] = useState(1);
  return (
    <>
      <Sample title="One of a few">
        <View role="radiogroup" style={stepStyles.chips}>
          {languages.map((entry) => (
            <OptionChip
              key={entry.value}
              entry={entry}
              isChosen={entry.value === language}
              choose={() => setLanguage(entry.value)}
            />
          ))}
        </View>
      </Sample>
      <Sample title="One of many">
        <PickField caption="hidden" label="Select style" open={nothing} />
        <PickField caption="hidden" label="Select style" value="MLA 9th edition" open={nothing} />
      </Sample>
      <Sample title="A choice of the older steps">
        <View>
          <StepRow butName="Deadline" title="Jan 05, 2030" invalid onPress={nothing} />
          <StepRow butName="*Subject" onPress={nothing} />
          <StepRow
            butName="Assignment type"
            title="PowerPoint Presentation with speaker notes"
            onPress={nothing}
          />
        </View>
        {[false, true].map((isPrivate) => (
          <VisibilityCard
            key={String(isPrivate)}
            isPrivate={isPrivate}
            isChosen={isPrivate}
            choose={nothing}
          />
        ))}
      </Sample>
      <Sample title="Promo codes to pick, in both forms">
        <PromoCodeOption newForm promocode={code} pressCode={nothing} />
        <PromoCodeOption newForm isSelected promocode={code} pressCode={nothing} />
        <PromoCodeOption promocode={code} pressCode={nothing} />
      </Sample>
      <Sample wide title="Promo codes of a customer">
        {(['active', 'inactive'] as const).map((state) => (
          <OwnPromoCodeCard
            key={state}
            state={state}
            promocode={code}
            showInactivePromocodeInfo={nothing}
          />
        ))}
      </Sample>
    </>
  );
}

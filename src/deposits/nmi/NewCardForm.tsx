import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { CardDateField, CardHolderField, CardNumberField } from '@/ui/cards/CardFields';
import { FadedFoot } from '@/ui/FadedFoot';
import { FormCard } from '@/ui/forms/FormCard';
import { useStepForm } from '@/ui/forms/useStepForm';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { KeyboardSpace } from '@/ui/KeyboardSpace';
import { useAskBeforeLeaving } from '@/ui/navigation/useAskBeforeLeaving';
import { AmountCard } from '../cards/AmountCard';
import type { TypedCard } from './nmiPages';

const isRequired = true;
const checks = {
  cardnumber: { isRequired, isCardNumber: true },
  cardexp: { isRequired, isExpDate: true },
  cardname: { isRequired, isCardName: true },
};

interface NewCardFormProps {
  amount: string;
  proceed: (card: TypedCard) => Promise<unknown>;
}

export function NewCardForm({ amount, proceed }: NewCardFormProps) {
  const { input, isFormValid, hasTyped, isBusy, submit } = useStepForm<keyof TypedCard>({
    steps: [checks],
    firstValue: () => '',
    send: proceed,
  });
  useAskBeforeLeaving(hasTyped && !isBusy);
  return (
    <KeyboardSpace>
      <KeyboardPage>
        <AmountCard amount={amount} />
        <FormCard>
          <CardNumberField digits={16} {...input('cardnumber')} />
          <CardDateField {...input('cardexp')} />
          <CardHolderField
            {...input('cardname')}
            placeholder={translate('DEPOSIT.TYPE_FULLNAME')}
          />
        </FormCard>
      </KeyboardPage>
      <FadedFoot>
        <Button
          size={48}
          color="primary"
          txt={translate('DEPOSIT.PROCEED')}
          disabled={!isFormValid}
          loading={isBusy}
          pressed={submit}
        />
      </FadedFoot>
    </KeyboardSpace>
  );
}

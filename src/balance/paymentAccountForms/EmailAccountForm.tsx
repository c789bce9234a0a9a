import { CaptionedField } from '@/ui/forms/CaptionedField';
import { FormCard } from '@/ui/forms/FormCard';
import { PayoutFormButton } from './PayoutFormButton';
import { type PayoutTask, usePayoutForm } from './usePayoutForm';

const STEPS = [{ payment_info: { isRequired: true, isEmail: true } }];

interface EmailAccountFormProps {
  task: PayoutTask;
  caption: string;
}

/** An account that is known by an e-mail address at an outside payment service. */
export function EmailAccountForm({ task, caption }: EmailAccountFormProps) {
  const { input, ...form } = usePayoutForm({ task, steps: STEPS });
  return (
    <>
      <FormCard>
        <CaptionedField
          caption={caption}
          {...input('payment_info')}
          advice="Enter an email address such as name@example.com"
          placeholder="name@example.com"
          keyboardType="email-address"
          autoComplete="email"
          textContentType="emailAddress"
        />
      </FormCard>
      <PayoutFormButton {...form} />
    </>
  );
}

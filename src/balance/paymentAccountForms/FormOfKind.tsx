import type { ComponentType } from 'react';
import { FormCard } from '@/ui/forms/FormCard';
import { KeyboardPage } from '@/ui/KeyboardPage';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { BankAccount } from './BankAccount';
import { BankCardPaymentAccount } from './BankCardPaymentAccount';
import { MPesaPaymentAccount } from './MPesaPaymentAccount';
import { PayoneerPaymentAccount } from './PayoneerPaymentAccount';
import { PayPalPaymentAccount } from './PayPalPaymentAccount';
import type { PayoutTask } from './usePayoutForm';

const FORMS: Record<string, ComponentType<{ task: PayoutTask }>> = {
  payoneer: PayoneerPaymentAccount,
  payoneer_as: PayoneerPaymentAccount,
  paypal: PayPalPaymentAccount,
  bank_card: BankCardPaymentAccount,
  m_pesa: MPesaPaymentAccount,
  bank_account: BankAccount,
};

/** The page of the form that asks for one kind of payout account. */
export function FormOfKind({ task }: { task: PayoutTask }) {
  const { baseStyles } = useThemeStyles();
  const kind = task.account ? task.account.system_name : task.type.value;
  const Form = Object.hasOwn(FORMS, kind) ? FORMS[kind] : undefined;
  return (
    <KeyboardPage style={baseStyles.background}>
      {Form ? (
        <Form task={task} />
      ) : (
        <FormCard>
          <AppText tone="second" center>
            This kind of account cannot be added in the app yet.
          </AppText>
        </FormCard>
      )}
    </KeyboardPage>
  );
}

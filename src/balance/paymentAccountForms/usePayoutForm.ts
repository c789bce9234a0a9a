import { useState } from 'react';
import { Billing } from '@/core/billing';
import { ApiError } from '@/core/http/apiError';
import { returnTo } from '@/core/navigation';
import { ownCountry } from '@/core/profile/phoneNumber';
import type {
  PaymentAccount,
  PaymentAccountDetails,
  PaymentAccountType,
} from '@/core/records/billing';
import { makeChange } from '@/core/saving/makeChange';
import { sendOnceBlocking } from '@/core/saving/sendOnceBlocking';
import { showAlert } from '@/platform/screen/alert';
import { type StepFields, useStepForm } from '@/ui/forms/useStepForm';
import { useAskBeforeLeaving } from '@/ui/navigation/useAskBeforeLeaving';
import { closeUnasked } from '@/ui/navigation/useLeave';

/** Most writers whose country is not known live in Kenya. */
export const COUNTRY_OF_UNKNOWN = 'ke';

/** A form adds an account of a kind, or edits one. */
export type PayoutTask =
  /** The token comes from the check of the user's password. */
  | { type: PaymentAccountType; token: string; account?: undefined }
  /** With its billing information. */
  | { account: PaymentAccount };

type FieldName = keyof PaymentAccountDetails;

interface PayoutForm {
  task: PayoutTask;
  steps: StepFields<FieldName>[];
  /** Turns the fields into what is sent. By default, they are sent as they are. */
  toBody?: (details: PaymentAccountDetails) => PaymentAccountDetails;
  /** Returns to the list without an alert. */
  quiet?: boolean;
}

function storedValue(name: FieldName, { billing_info }: Partial<PaymentAccount> = {}) {
  const stored = billing_info?.[name] ?? '';
  if (name !== 'country_code') return stored;
  return stored.toLowerCase() || (ownCountry(COUNTRY_OF_UNKNOWN)?.iso2 ?? '');
}

const backToList = () => closeUnasked(() => returnTo('PaymentAccountList'));

const showAdded = () =>
  showAlert('Successfully added new payment account', '', [
    { text: 'Got It', onPress: backToList },
  ]);

const plain = (text: string) => text.replace(/[^a-z0-9]/gi, '').toLowerCase();

/** Whether an account has these details. */
const holds = (account: PaymentAccount, details: PaymentAccountDetails) =>
  (Object.keys(details) as FieldName[]).every((name) => {
    const typed = details[name] ?? '';
    if (name !== 'payment_info') return storedValue(name, account).trim() === typed.trim();
    const [sent = '', shown = ''] = [typed, account.payment_info].map(plain);
    // The server may return a number in groups, or only its end; an e-mail address comes whole.
    return typed.includes('@') ? sent === shown : sent.endsWith(shown);
  });

/**
 * The server replaces all details, so those that were not changed here are sent as it has them now.
 */
function update(opened: PaymentAccount, details: PaymentAccountDetails) {
  const { id } = opened;
  const entries = Object.entries(details) as [FieldName, string][];
  const changes = entries.filter(([name, typed]) => typed !== storedValue(name, opened));
  const read = () => Billing.getPaymentAccountItem(id);
  return makeChange({
    async send() {
      const now = await read();
      const others = entries.map(([name]) => [name, storedValue(name, now)]);
      return Billing.updateCardInfo(id, Object.fromEntries([...others, ...changes]));
    },
    read,
    isDone: (now) => holds(now, Object.fromEntries(changes)),
  });
}

/** The accounts of a kind, with their details. */
async function accountsOf(kind: string) {
  const all = await Billing.latest('payment-accounts');
  const same = all.filter(({ system_name }) => system_name === kind);
  return Promise.all(same.map(({ id }) => Billing.getPaymentAccountItem(id)));
}

async function save(task: PayoutTask, details: PaymentAccountDetails) {
  if (task.account) return update(task.account, details);
  if (!task.token) {
    throw new ApiError('refused', { message: 'Please confirm your password again.' });
  }
  const { token: check_password_token, type } = task;
  const system_name = type.value;
  return sendOnceBlocking({
    send: () => Billing.createPaymentAccount({ ...details, check_password_token, system_name }),
    read: () => accountsOf(system_name),
    find: (accounts) => accounts.find((account) => holds(account, details)),
  });
}

/** The fields of a payout account, sent after the last step. */
export function usePayoutForm({ task, steps, toBody = (details) => details, quiet }: PayoutForm) {
  // Stays as it was when the form opened: the account may be read again meanwhile.
  const [opened] = useState(task);
  const form = useStepForm<FieldName>({
    steps,
    firstValue: (name) => storedValue(name, task.account),
    send: async (details) => {
      await save(opened, toBody(details));
      if (task.account || quiet) backToList();
      else showAdded();
    },
  });
  useAskBeforeLeaving(form.hasTyped);
  return form;
}

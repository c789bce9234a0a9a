import { useState } from 'react';
import { isRefusal } from '@/core/http/apiError';
import { Billing } from '@/core/billing';
import { returnTo } from '@/core/navigation';
import { Profile } from '@/core/profile';
import type {
  PaymentAccount,
  PaymentAccountDetails,
  PaymentAccountType,
} from '@/core/records/billing';
import { showAlert } from '@/platform/alert';
import { FormControl } from '@/ui/forms/formControl';
import type { Validators } from '@/ui/forms/validate';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useWork } from '@/ui/useWork';
import { complaintOf, firstText } from './complaint';

const COUNTRY_OF_UNKNOWN = 'ke';

/** A form adds an account of a kind, or edits one. */
export type PayoutTask =
  /** The token proves that the owner asks. */
  | { type: PaymentAccountType; token: string; account?: undefined }
  /** With its billing information. */
  | { account: PaymentAccount };

export type FieldName = keyof PaymentAccountDetails;
/** The fields of a step with their checks, in the order in which they are sent. */
export type StepFields = Partial<Record<FieldName, Validators>>;
export type Field = FormControl<string>;

interface PayoutForm {
  task: PayoutTask;
  steps: StepFields[];
  /** What is sent, when it is not just the fields as they stand. */
  toBody?: (details: PaymentAccountDetails) => PaymentAccountDetails;
  /** The list itself tells of the new account. */
  quiet?: boolean;
}

const namesOf = (step: StepFields = {}) => Object.keys(step) as FieldName[];

export function ownCountry() {
  const code = Profile.currentUserBlock?.country || COUNTRY_OF_UNKNOWN;
  return Profile.getCountry(code.toLowerCase());
}

function firstValue(name: FieldName, { billing_info }: Partial<PaymentAccount> = {}) {
  const stored = billing_info?.[name] ?? '';
  return name === 'country_code' ? stored.toLowerCase() || (ownCountry()?.iso2 ?? '') : stored;
}

function showAdded() {
  const backToList = { text: 'Got It', onPress: () => returnTo('PaymentAccountList') };
  showAlert('Successfully added new payment account', '', [backToList]);
}

/** The fields of a payout account, asked for step by step and sent after the last one. */
export function usePayoutForm({ task, steps, toBody = (details) => details, quiet }: PayoutForm) {
  const [step, setStep] = useState(0);
  const { isBusy, run } = useWork();
  const [fields, setFields] = useState(() => {
    const controls = steps.flatMap((checks) =>
      namesOf(checks).map((name) => [
        name,
        FormControl.control(firstValue(name, task.account), checks[name]),
      ]),
    );
    return Object.fromEntries(controls) as Partial<Record<FieldName, Field>>;
  });

  const isFormValid = namesOf(steps[step]).every((name) => fields[name]?.valid);

  const changeForm = (name: FieldName, text: string) =>
    setFields((known) => {
      const field = known[name];
      return field
        ? { ...known, [name]: FormControl.setValue(text, FormControl.setError(undefined, field)) }
        : known;
    });

  const showStep = (next: number) => {
    easeOnIOS();
    setStep(next);
  };

  /** Marks what the server refused, on the first step that has any of it. */
  const mark = (failure: unknown) => {
    const complaint = complaintOf(failure);
    const [only, ...others] = steps.flatMap(namesOf);
    // A form with a single field has nothing else that could be wrong.
    if (only && others.length === 0 && isRefusal(failure) && complaint.size === 0) {
      complaint.set(only, firstText(failure));
    }
    const refused = steps.findIndex((checks) =>
      namesOf(checks).some((name) => complaint.has(name)),
    );
    if (refused < 0) return;
    showStep(refused);
    setFields((known) => {
      const marked = namesOf(steps[refused]).flatMap((name) => {
        const field = known[name];
        if (!field || !complaint.has(name)) return [];
        return [[name, FormControl.setError(complaint.get(name), FormControl.setInvalid(field))]];
      });
      return { ...known, ...Object.fromEntries(marked) };
    });
  };

  const sendData = async () => {
    const values = steps.flatMap(namesOf).map((name) => [name, fields[name]?.value ?? '']);
    const details = toBody(Object.fromEntries(values) as PaymentAccountDetails);
    if (task.account) {
      await Billing.updateCardInfo(task.account.id, details);
    } else {
      await Billing.createPaymentAccount({
        ...details,
        check_password_token: task.token,
        system_name: task.type.value,
      });
    }
    if (task.account || quiet) returnTo('PaymentAccountList');
    else showAdded();
  };

  const submit = () => {
    if (!isFormValid) return;
    if (step < steps.length - 1) showStep(step + 1);
    else void run(sendData, mark);
  };

  return { step: step + 1, fields, changeForm, isFormValid, isBusy, submit };
}

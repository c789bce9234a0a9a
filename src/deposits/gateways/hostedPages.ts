import type { DepositResult, SolidDepositStatus } from '@/core/records/billing';
import { AppConfig } from '@/core/settings/config';

const { BILLING, mode } = AppConfig;

const themeOf = (dark: boolean) => (dark ? 'dark' : 'light');

/** The values need no encoding. A missing one stays in the query, but empty. */
const queryOf = (fields: Record<string, string | number | undefined>) =>
  Object.entries(fields)
    .map(([name, value]) => `${name}=${value ?? ''}`)
    .join('&');

export const mcbPage = ({ merchant, session_id, transaction_id }: DepositResult) =>
  `${BILLING}/billing.html?${queryOf({ merchant, session: session_id, order: transaction_id })}`;

const tokenPage = (name: string) => (dark: boolean, result: DepositResult) => {
  const { merchant, session_id: session } = result;
  const theme = themeOf(dark);
  return `${BILLING}/${name}-${theme}.html?${queryOf({ mode: theme, merchant, session })}`;
};
export const tokenCardPage = tokenPage('billing-mcb-v2');
export const tokenCodePage = tokenPage('billing-mcb-hs-cvv-v2');

export const solidCardPage = (dark: boolean, { data = {} }: DepositResult) => {
  const { merchant_id: merchant, signature, payment_intent: intent } = data;
  const query = queryOf({ mode: themeOf(dark), merchant, signature, intent });
  return `${BILLING}/solid-v2.html?${query}`;
};

export const solidSignPage = (dark: boolean, data: SolidDepositStatus['data'] = {}) => {
  const { merchant_id: merchant, signature, resign_intent: intent } = data;
  const query = queryOf({ mode: themeOf(dark), merchant, signature, intent });
  return `${BILLING}/solid-resign-${mode}.html?${query}`;
};

export const googlePayPage = (dark: boolean, amount: string | number) =>
  `${AppConfig.payments}/gpay-inapp-${mode === 'prod' ? 'live' : 'sandbox'}.html?${queryOf({ amount, mode: themeOf(dark) })}`;

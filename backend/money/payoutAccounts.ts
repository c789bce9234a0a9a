import { z } from 'zod';
import type { PaymentAccount, PaymentAccountDetails } from '@/core/records/billing';
import { me } from '../server/access';
import { requireCheck } from '../server/checks';
import type { Endpoints } from '../server/endpoints';
import { page } from '../server/paging';
import { validate, refuse, Refusal } from '../server/refusal';
import { byId } from '../server/world';
import { payoutPlace, payoutTypes, termsOf } from './payoutTypes';

const MOST_ACCOUNTS = 8;

const filled = z.string().trim().min(1, 'This field may not be blank.');
const address = {
  name: filled,
  country_code: z.string().length(2, 'Choose a country.'),
  address_city: filled,
  address_first_line: filled,
  address_post_code: filled,
};
const emailAccount = z.object({ payment_info: z.email('Enter a valid email address.') });
const digits = (least: number, message: string) =>
  z.string().refine((value) => value.replace(/\D/g, '').length >= least, message);

/** The fields of each kind of account. */
const DETAILS: Record<string, z.ZodObject> = {
  payoneer: emailAccount,
  payoneer_as: emailAccount,
  paypal: emailAccount,
  bank_card: z.object({
    payment_info: digits(12, 'Enter a valid card number.'),
    holder_name: filled,
    exp_date: z.string().regex(/^(0[1-9]|1[0-2])\/\d\d$/, 'Enter the date as MM/YY.'),
    country_code: address.country_code,
    billing_city: filled,
    billing_address: filled,
  }),
  m_pesa: z.object({ payment_info: digits(8, 'Enter a valid phone number.'), ...address }),
  bank_account: z.object({ payment_info: filled, bank_acc: filled, ...address }),
};

/** The payout forms look for the faulty fields in `message`. */
function readDetails(schema: z.ZodObject, body: unknown): PaymentAccountDetails {
  try {
    return validate(schema, body);
  } catch (error) {
    if (!(error instanceof Refusal) || !error.body.error_map) throw error;
    const { error_map } = error.body;
    throw new Refusal(error.status, { error_map, message: error_map });
  }
}

const withoutDetails = ({ billing_info: _, ...account }: PaymentAccount) => account;

export const payoutAccountRoutes: Endpoints = (api, world) => {
  const accountOf = (request: Parameters<typeof me>[0]) =>
    byId(me(request).payoutAccounts, request.params, 'This payment account');

  api.get('/billing/payment-accounts/', async (request) => {
    const { payoutAccounts } = me(request);
    const can_add = payoutAccounts.length < MOST_ACCOUNTS;
    return { ...page(payoutAccounts.map(withoutDetails), request.query), actions: { can_add } };
  });

  api.get('/billing/payment-accounts/types/', async () => payoutTypes);

  api.get('/billing/payment-accounts/primary/', async (request) => {
    const primary = me(request).payoutAccounts.find((account) => account.primary);
    if (!primary) refuse('no_payment_account', 'You have no primary payment account yet.');
    return { ...withoutDetails(primary), fees: termsOf(primary.system_name) };
  });

  api.post('/billing/payment-accounts/', async (request) => {
    requireCheck(world, request, 'add_payment_account');
    const kinds = payoutTypes.map(({ value }) => value);
    const { system_name } = validate(z.object({ system_name: z.enum(kinds) }), request.body);
    const billing_info = readDetails(DETAILS[system_name] ?? z.object({}), request.body);
    const { payoutAccounts } = me(request);
    const account: PaymentAccount = {
      id: world.state.newId(),
      system_name,
      system_title: payoutTypes.find(({ value }) => value === system_name)?.title ?? system_name,
      payment_info: billing_info.payment_info ?? '',
      state: 'unverified',
      state_title: 'Unverified',
      primary: payoutAccounts.length === 0,
      actions: { can_delete: true, can_edit: true },
      billing_info,
    };
    payoutAccounts.push(account);
    return account;
  });

  api.get('/billing/payment-accounts/:id/', async (request) => accountOf(request));

  api.delete('/billing/payment-accounts/:id/', async (request) => {
    const account = accountOf(request);
    if (!account.actions.can_delete) {
      refuse('can_not_delete', 'This payment account cannot be deleted.');
    }
    const owner = me(request);
    owner.payoutAccounts = owner.payoutAccounts.filter((other) => other !== account);
    const place = payoutPlace(account);
    world.state.uploads = world.state.uploads.filter((upload) => upload.place !== place);
    return {};
  });

  api.put('/billing/payment-accounts/:id/set-as-primary/', async (request) => {
    const account = accountOf(request);
    if (account.state !== 'verified') {
      refuse('not_verified', 'Only a verified payment account can be the primary one.');
    }
    for (const other of me(request).payoutAccounts) other.primary = other === account;
    return {};
  });

  api.put('/billing/payment-accounts/:id/update-billing-info/', async (request) => {
    const account = accountOf(request);
    if (!account.actions.can_edit) {
      refuse('can_not_edit', 'This payment account cannot be edited.');
    }
    const schema = DETAILS[account.system_name] ?? z.object({});
    // An account number cannot be changed, but an e-mail address may contain a typing error.
    const { payment_info: _, ...others } = (request.body ?? {}) as PaymentAccountDetails;
    const changes =
      schema === emailAccount
        ? readDetails(schema, request.body)
        : readDetails(schema.partial(), others);
    account.billing_info = { ...account.billing_info, ...changes };
    account.payment_info = account.billing_info.payment_info ?? '';
    return account;
  });
};

import { Billing } from '@/core/billing';
import type { OrderContract } from '@/core/records/contract';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';

export type Contract = OrderContract | null | undefined;

/** Stands for what is not known before somebody is hired. */
export const NONE = '-';

/** "$50.00 (50%)"; half a cent counts as a whole one, as on the server. */
export const withPercent = (cents: number, percent: number) =>
  `${Billing.inDollars(Math.round(cents))} (${percent}%)`;

/** How much the customer has released so far. */
export function released(contract: Contract) {
  if (!contract) return NONE;
  return contract.paid > 0 ? withPercent(contract.paid, contract.paid_percent) : '0 (0%)';
}

/** What the writer gets of the whole contract. */
export const writersShare = (contract: Contract) =>
  contract ? withPercent((contract.total * contract.share) / 100, contract.share) : NONE;

/** The writer's share of what the customer has released. */
export const earned = (contract: Contract) =>
  contract ? withPercent((contract.paid * contract.share) / 100, contract.share) : NONE;

/** What the customer must pay in before an ended contract can go on; cents, 0 when nothing. */
export function shortfall(contract: Contract, balance: number | undefined) {
  // When the balance is not known, the server decides whether it is enough.
  if (!contract || balance === undefined) return 0;
  return Math.max(contract.remaining - balance, 0);
}

/** Whether the price includes add-ons or extra pages. */
export const hasExtras = ({ vas_features, contract }: Order) =>
  Boolean(vas_features?.some((feature) => !feature.is_benefit)) ||
  (contract?.added_quantity_price ?? 0) > 0;

/** Why a contract ended before it was paid in full; nothing when it was. */
export function earlyEnd({ last_cancellation, status, contract }: Order) {
  if (!last_cancellation || (contract?.paid_percent ?? 0) >= 100) return undefined;
  const { canceled_by_role_type, cancellation_type, extra_data } = last_cancellation;
  const details = { reason: cancellation_type?.name, comment: extra_data?.description };
  if (status === 'COMPLETED') return { title: translate('PAYMENT_BAR.UNDERPAYMENT'), ...details };
  if (status !== 'CANCELED') return undefined;
  return { title: `Contract canceled by ${canceled_by_role_type}`, ...details };
}

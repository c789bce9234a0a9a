import { Billing } from '@/core/billing';
import { logged } from '@/core/log';
import type { DepositGateway } from '@/core/records/billing';

/** Ends a deposit that its user does not want to pay, so that no later one has to wait for it. */
export function cancelDeposit(
  gateway: DepositGateway,
  transactionId: number | undefined,
  query?: Record<string, unknown>,
) {
  if (transactionId === undefined) return;
  Billing.postBillingPaymentCallback(query, gateway, transactionId, 'cancel').catch(
    logged('Report a cancelled deposit'),
  );
}

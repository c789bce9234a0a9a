import { Billing } from '@/core/billing';
import { logged } from '@/core/log';
import type { DepositGateway } from '@/core/records/billing';

/** Cancels a deposit that the user does not want to pay, so that it does not stay pending. */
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

import { Billing } from '@/core/billing';
import { accountDate } from '@/core/profile/accountDate';
import type { InAppNotification } from '@/core/records/notification';
import { markedText, type TextPart } from '@/core/texts';

const MONEY = ['amount', 'fine_amount', 'refund_amount', 'bid_total'];
const DATES = ['order_deadline', 'date_time'];
const GENERAL_TITLE = 'You have a new notification';

/** The texts of these templates only insert the reason, so "Reason:" is put before it. */
const NAMES_REASON = ['CUSTOMER_CONTRACT_CANCELED', 'USER_CONTRACT_CANCELED'];

function reasonOf({ template, params }: InAppNotification) {
  if (template === 'WRITER_CONTRACT_CANCELED') return 'Please resubmit this order';
  const reason = String(params?.reason ?? '');
  return NAMES_REASON.includes(template) ? `Reason: ${reason}` : reason;
}

function valuesOf(notification: InAppNotification) {
  const { template, params, sender } = notification;
  const formatted = Object.entries(params ?? {}).map(([name, value]) => {
    if (MONEY.includes(name)) return [name, Billing.inDollars(Number(value))];
    if (DATES.includes(name)) return [name, accountDate(String(value ?? ''))];
    return [name, String(value ?? '')];
  });
  return {
    ...(Object.fromEntries(formatted) as Record<string, string>),
    role: template === 'WRITER_CONTRACT_CANCELED' ? 'writer' : 'customer',
    user_role: sender?.role_name ?? '',
    reason: reasonOf(notification),
  };
}

/** What a notification says, with its bold parts. */
export function notificationText(notification: InAppNotification): TextPart[] {
  const { template, params } = notification;
  const known = markedText(`NOTIFICATIONS.${template}`, valuesOf(notification));
  const plain = typeof params?.text === 'string' && params.text ? params.text : GENERAL_TITLE;
  return known ?? [{ text: plain, isBold: false }];
}

import { Auth } from '@/core/auth';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';

/** Counts what the user does with files on the phone; without a type for several at once. */
export function reportFile(action: 'download' | 'open' | 'share', contentType?: string) {
  sendEvent(`${Auth.isCustomer ? 'customer' : 'writer'}_file_${action}`, {
    customer_id: customerId(),
    ...(contentType !== undefined && { file_extension: contentType || 'unknown' }),
  });
}

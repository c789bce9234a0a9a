import { Auth } from '@/core/auth';
import { customerId } from '@/core/tracking/customerId';
import { sendEvent } from '@/core/tracking/sendEvent';

/** Reports to analytics what the user does with files. For several at once, there is no type. */
export function reportFile(action: 'download' | 'open' | 'share', contentType?: string) {
  sendEvent(`${Auth.isCustomer ? 'customer' : 'writer'}_file_${action}`, {
    customer_id: customerId(),
    ...(contentType !== undefined && { file_extension: contentType || 'unknown' }),
  });
}

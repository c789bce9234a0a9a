import { Auth } from '../auth';
import { navigationRef } from '../navigation';
import { customerId } from '../tracking/customerId';
import { sendEvent } from '../tracking/sendEvent';
import type { PickedFile } from './pickedFile';

/** Sends analytics events for an uploaded file: for each open order form, and for a writer. */
export function reportUpload({ order_id, mime }: PickedFile) {
  const user = Auth.currentUserValue;
  const customer_id = customerId();
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  for (const { name } of root?.routes ?? []) {
    if (name === 'OrderForm') {
      sendEvent('of_files_upload', {
        screen_name: 'Order Form Ninth Screen',
        screen_class: user ? 'Order Form New' : 'Order Form Without Sign Up',
        order_id,
        customer_id,
      });
    }
    if (name === 'NewDraft') {
      sendEvent('order_files_added', { customer_id, user_status: user?.state });
    }
  }
  if (Auth.isWriter) sendEvent('writer_file_upload', { file_extension: mime, customer_id });
}

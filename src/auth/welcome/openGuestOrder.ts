import { Constants } from '@/core/constants';
import { showFailure } from '@/core/failures/showFailure';
import { navigate } from '@/core/navigation';
import { orderFormDefaults } from '@/core/orders/draft/orderFormDefaults';

let reading: Promise<void> | undefined;

/** Reads the order options for a visitor; a second caller joins the first. */
export function readDirectory() {
  reading ??= Constants.getDirectory(true).finally(() => {
    reading = undefined;
  });
  return reading;
}

/** Opens the order form for a visitor. It needs the order options, of this or an earlier start. */
export async function openGuestOrder() {
  try {
    if (!Constants.directoryValue) await readDirectory();
  } catch (failure) {
    await showFailure(failure);
  }
  if (Constants.directoryValue) navigate('OrderForm', orderFormDefaults());
}

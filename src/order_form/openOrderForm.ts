import { Constants } from '@/core/constants';
import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { Orders } from '@/orders/Orders';
import { orderFormDefaults } from './newOrder';
import type { OrderFormParams } from './orderFormParams';

/** Opens the order form on a new order, or on a draft. Resolves when it is open. */
export async function openOrderForm(
  order: Pick<OrderFormParams, 'writer' | 'draftOrder'> = {},
): Promise<void> {
  try {
    const [catalogue] = await Promise.all([
      Orders.getVAS(),
      Constants.directoryValue ?? Constants.getDirectory(),
      // The screen is there when the catalogue is.
      import('./form/OrderForm'),
    ]);
    if (!catalogue) return;
    const params = { vasList: catalogue.objects, ...orderFormDefaults(), ...order };
    navigate('OrderForm', { screen: 'OrderForm', params });
  } catch (failure) {
    handleError(failure);
  }
}

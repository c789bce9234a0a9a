import { handleError } from '@/core/failures/errorHandler';
import { navigate } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { showOrderBusy } from '@/core/orders/hire/showOrderBusy';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { FileDownload } from '@/files/local/FileDownload';
import type { Choice } from '@/ui/sheet/chooseAction';
import { hasExtras } from './figures';

async function saveInvoice(id: number) {
  const reply = await Orders.getInvoice(id);
  if (reply) await FileDownload.download(reply.link, `/invoice-${id}.pdf`);
}

/** What a customer can do with a contract beside the next step; nothing in some states. */
export function contractMenu(order: Order, openPricing: () => void): Choice[] {
  const { status, contract } = order;
  const paid = contract?.paid_percent ?? 0;
  const pricing = hasExtras(order)
    ? [{ text: translate('RELEASE_PAYMENT.PRICING_INCLUDES'), choose: openPricing }]
    : [];

  if (status === 'IN_PROGRESS') {
    return [
      {
        text: translate('RELEASE_PAYMENT.ADD_FUNDS'),
        choose: () => navigate('OrderAddFundsScreen', { order }),
      },
      ...pricing,
      {
        text: translate('RELEASE_PAYMENT.END_CONTRACT'),
        choose: () => navigate('OrderReleasePaymentScreen', { order, type: 'contract-end' }),
        destructive: true,
      },
    ];
  }
  if (status !== 'COMPLETED') return [];
  const tip = {
    text: translate('ORDER_CANCELED.TIP_WRITER'),
    choose: () => navigate('OrderAddFundsScreen', { order, type: 'bonus' }),
  };
  const invoice = {
    text: translate('ORDER_CANCELED.GET_INVOICE'),
    choose: () => void showOrderBusy(order.id, saveInvoice(order.id)).catch(handleError),
  };
  return [...pricing, ...(paid === 100 ? [tip] : []), ...(paid !== 0 ? [invoice] : [])];
}

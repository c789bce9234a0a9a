import type { DepositAim } from '../depositAim';
import type { AmountParams } from '../params';

/** What the user wants to pay for with the deposit. Without an order, the `type` is ignored. */
export function aimOfParams(params: AmountParams | undefined): DepositAim {
  if (!params?.type || !params.order) return {};
  const { type: order_type, order } = params;
  return {
    order_type,
    order,
    ...('bid' in params && { bid: params.bid }),
    ...('editSize' in params && { editSize: params.editSize, extraPrice: params.extraPrice }),
    ...('extra' in params && { extra: params.extra }),
  };
}

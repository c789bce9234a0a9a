import { useRef } from 'react';
import { Billing } from '@/core/billing';
import { useUser } from '@/core/contexts/user';
import type { Order } from '@/core/records/order';
import { translate } from '@/core/texts';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { ChangeBudget } from './ChangeBudget';
import { OrderDetailsRow } from './OrderDetailsRow';
import { RowAction } from './RowAction';

interface BudgetRowProps {
  order: Order;
  /** Called with the new budget in cents. */
  changed: (price: number) => void;
}

/** What the customer proposes to pay. */
export function BudgetRow({ order, changed }: BudgetRowProps) {
  const { isCustomer } = useUser();
  const sheet = useRef<SheetHandle>(null);
  return (
    <OrderDetailsRow
      title={translate('ORDER_DETAILS.ESTIMATED_BUDGET')}
      value={Billing.inDollars(order.price)}
    >
      {isCustomer && (
        <RowAction
          txt={translate('DRAFT_ORDER.CHANGE_BUDGET')}
          pressed={() => sheet.current?.present()}
        />
      )}
      <AppBottomSheet bottomSheetRef={sheet}>
        <ChangeBudget order={order} changed={changed} close={() => sheet.current?.dismiss()} />
      </AppBottomSheet>
    </OrderDetailsRow>
  );
}

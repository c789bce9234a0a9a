import { useRef, useState } from 'react';
import type { QuantityTypeKey } from '@/core/records/directory';
import type { Order } from '@/core/records/order';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { RowAction } from '../RowAction';
import { ChooseExtraSize, type ExtraSize } from './ChooseExtraSize';
import { PaymentConfirmation } from './PaymentConfirmation';

const PAYMENT_HEIGHT = 360;

interface ExtraSizeButtonProps {
  order: Order;
  type?: QuantityTypeKey;
}

/** Leads through the purchase of a larger size: choose it, then pay it. */
export function ExtraSizeButton({ order, type }: ExtraSizeButtonProps) {
  const editor = useRef<SheetHandle>(null);
  const payment = useRef<SheetHandle>(null);
  const [extra, setExtra] = useState<ExtraSize>();
  const closeEditor = () => editor.current?.dismiss();
  return (
    <>
      <RowAction icon="edit" txt="Edit size " pressed={() => editor.current?.present()} />
      <AppBottomSheet bottomSheetRef={editor} snap={type === 'pages' ? 290 : 270}>
        <ChooseExtraSize
          // The sheet starts again when the size of the order was changed elsewhere.
          key={order.quantity}
          order={order}
          type={type}
          close={closeEditor}
          chosen={(chosen) => {
            closeEditor();
            setExtra(chosen);
            payment.current?.present();
          }}
        />
      </AppBottomSheet>
      <AppBottomSheet bottomSheetRef={payment} snap={PAYMENT_HEIGHT}>
        {extra && (
          <PaymentConfirmation
            order={order}
            extra={extra}
            checked={(funds) =>
              setExtra((known) => (known === extra ? { ...extra, funds } : known))
            }
            close={() => payment.current?.dismiss()}
          />
        )}
      </AppBottomSheet>
    </>
  );
}

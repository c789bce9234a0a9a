import { useRef, useState } from 'react';
import { appEvents } from '@/core/live/appEvents';
import type { HireResult } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { useLive } from '@/ui/reading/useLive';
import { Orders } from '../Orders';
import type { OrderScreenParams } from '../routes';
import { OrderBody } from './OrderBody';
import { useOpenOrder } from './useOpenOrder';
import { useOrderHeader } from './useOrderHeader';

interface OpenOrderProps extends OrderScreenParams {
  /** The hire that has just led here; it is reported with the order's figures. */
  hired?: HireResult;
  setParams: (changed: Partial<OrderScreenParams>) => void;
}

const followSpinner = (listener: (isShown: boolean) => void) =>
  appEvents.on('orderSpinner', listener);

export function OpenOrder({ id, status, is_private, back, gateway, hired }: OpenOrderProps) {
  const [isBusy, setBusy] = useState(false);
  const [bidsTab, setBidsTab] = useState<0 | 1 | 2>(0);
  const unreported = useRef(hired);

  const order = useOpenOrder(id, (reply: Order) => {
    if (unreported.current) void Orders.hireOrderAnalytics(unreported.current, reply, gateway);
    unreported.current = undefined;
  });
  useLive(followSpinner, setBusy);
  useOrderHeader({ order: order.record, back, bidsTab });

  return (
    <>
      <LoadingOverlay shown={isBusy} />
      <RecordFrame of={order} failed="The order could not be loaded">
        {(record) => (
          <OrderBody
            order={record}
            status={status}
            is_private={is_private}
            getOrder={order.load}
            setSearch={setBidsTab}
          />
        )}
      </RecordFrame>
    </>
  );
}

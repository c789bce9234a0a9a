import { type ReactNode, useState } from 'react';
import { ALL, type BidsTab } from '@/bidding/customer/bidsTab';
import { useUser } from '@/core/contexts/user';
import { type ApiError, isRefusal } from '@/core/http/apiError';
import { useIsOrderBusy } from '@/core/orders/hire/showOrderBusy';
import { LoadingOverlay } from '@/ui/LoadingOverlay';
import { HeaderEnd } from '@/ui/navigation/HeaderEnd';
import { NotLoaded } from '@/ui/NotLoaded';
import { RecordFrame } from '@/ui/reading/RecordFrame';
import { ScreenLoading } from '@/ui/ScreenLoading';
import type { OrderScreenParams } from '../params';
import { OrderBody } from './OrderBody';
import { Renewing } from './Renewing';
import { SizeUpdated } from './SizeUpdated';
import { useInstructions } from './useInstructions';
import { useOpenOrder } from './useOpenOrder';
import { useOpenQuestion } from './useOpenQuestion';
import { useOrderActions } from './useOrderActions';
import { useOrderHeader } from './useOrderHeader';

const NOT_FOUND = {
  customer: 'It was removed, or it belongs to another account.',
  writer: 'It is closed, or no longer offered to you.',
};

/** The server's reason for a refusal; undefined for an order that it does not know. */
const reasonOf = ({ code, message }: ApiError) => (code === 'not_found' ? undefined : message);

interface OpenOrderProps extends OrderScreenParams {
  setParams: (changed: Partial<OrderScreenParams>) => void;
}

/** An order that is read, kept up to date and worked on. */
export function OpenOrder({ id, setParams, ...params }: OpenOrderProps) {
  const { isCustomer } = useUser();
  const [bidsTab, setBidsTab] = useState<BidsTab>(ALL);
  const [headerEnd, setHeaderEnd] = useState<ReactNode>();
  const instruct = useInstructions();

  const order = useOpenOrder(id, (reply) => void instruct(reply));
  const { failure, load } = order;
  const isGone = isRefusal(failure);
  const record = isGone ? undefined : order.record;
  const isBusy = useIsOrderBusy(id);
  const actions = useOrderActions(id, load);
  useOrderHeader({ order: record, back: params.back, bidsTab, actions, headerEnd });
  useOpenQuestion({
    isAsked: Boolean(isCustomer && record && params.showPrivateModal),
    asked: () => setParams({ showPrivateModal: false }),
    open: () => actions.switchTo('open'),
  });

  if (actions.isSwitching) return <ScreenLoading />;
  if (isGone) {
    return (
      <NotLoaded
        title="This order is not available"
        text={reasonOf(failure) ?? (isCustomer ? NOT_FOUND.customer : NOT_FOUND.writer)}
        retry={load}
      />
    );
  }
  return (
    <HeaderEnd value={setHeaderEnd}>
      <LoadingOverlay shown={isBusy || actions.isBusy} />
      <RecordFrame of={order} failed="The order could not be loaded">
        {(shown) => (
          <OrderBody order={shown} status={params.status} getOrder={load} setSearch={setBidsTab} />
        )}
      </RecordFrame>
      {record && order.isOutdated && <Renewing />}
      {record && (
        <SizeUpdated
          isTold={params.shouldOpenDetachModal ?? false}
          told={() => setParams({ shouldOpenDetachModal: false })}
        />
      )}
    </HeaderEnd>
  );
}

import { useState } from 'react';
import { Auth } from '@/core/auth';
import type { PublicProfile } from '@/core/records/account';
import type { OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { bidActions } from './bidActions';
import { HireBar } from './HireBar';
import { HireSheet } from './HireSheet';

interface ProfileHireBarProps {
  bid: OrderBid;
  order: Order;
  wr: PublicProfile;
  change: (fields: Partial<OrderBid>) => void;
  /** A declined bid was restored. */
  undeclined: () => void;
}

/** The hire bar of the profile to which a bid or an invitation has led. */
export function ProfileHireBar({ bid, order, wr, change, undeclined }: ProfileHireBarProps) {
  const [isHiring, setHiring] = useState(false);
  const actions = bidActions({ bid, order, writer: wr, change });
  const { status, canceled_status, state, confirmed } = bid;
  return (
    <>
      <HireBar
        bid={bid}
        canHire={Boolean(status)}
        hasInvite={state === 'OPENED' || state === 'UNINVITED'}
        isDeclined={canceled_status === 'BID_DECLINED'}
        actionShortlist={() => actions.shortlist(Auth.currentUserValue?.id)}
        hire={() => (confirmed ? setHiring(true) : actions.askToConfirm())}
        unInviteWriter={() => actions.askToCancelInvite()}
        undecline={async () => {
          if (await actions.answer('undecline')) undeclined();
        }}
        openChat={actions.openChat}
      />
      {isHiring && (
        <HireSheet
          bid={bid}
          order={order}
          hired={() => change({ hired: true })}
          closed={() => setHiring(false)}
        />
      )}
    </>
  );
}

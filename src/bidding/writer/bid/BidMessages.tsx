import { View } from 'react-native';
import { accountDate } from '@/core/profile/accountDate';
import type { Order } from '@/core/records/order';
import { AppText } from '@/ui/text/AppText';
import { Fact } from './Fact';

const BLOCKED =
  'Customer has blocked you. You can’t place a bid for this order or chat with the customer.';

interface BidMessagesProps {
  order: Order;
  /** The bidding limit is reached, and the writer is neither invited nor a favorite. */
  isLimited: boolean;
}

/** What the writer has to know before the next step. */
export function BidMessages({ order, isLimited }: BidMessagesProps) {
  const { bid, blocked, invite_state, spam_info } = order;
  const isSpam = spam_info?.is_spam && !spam_info.is_spam_admin_unmark;
  return (
    <>
      {isLimited && !blocked && <Fact label="Bidding limit" value="reached" tone="danger" />}
      {blocked && (
        <View>
          <Fact label="You are" value="blocked" tone="danger" />
          <AppText tone="second">{BLOCKED}</AppText>
        </View>
      )}
      {invite_state === 'DECLINED' && <AppText>You declined invitation to this order.</AppText>}
      {isSpam && <Fact label="You marked this order as:" value="SPAM" tone="danger" />}
      {bid?.confirmed && (
        <Fact label="Bid placed:" value={accountDate(bid.create_date, 'MMMM Do')} />
      )}
      {bid?.status === 'OPENED' && !bid.confirmed && (
        <AppText>You need to confirm your bid.</AppText>
      )}
    </>
  );
}

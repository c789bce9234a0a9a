import { useNavigation } from '@react-navigation/native';
import { invitationRow } from '@/bidding/customer/bidRows';
import { useUser } from '@/core/contexts/user';
import { navigate } from '@/core/navigation';
import type { OrderBid } from '@/core/records/bid';
import type { OrderListItem } from '@/core/records/order';
import type { Writer } from '@/core/records/writer';
import { sendEvent } from '@/core/tracking/sendEvent';
import { WriterCard } from '@/writers/card/WriterCard';
import { openWriter } from '@/writers/list/openWriter';
import { OrderCard } from '../card/OrderCard';
import type { SearchParams } from '../params';
import type { SearchRow } from './searchedList';

interface Found<Type extends SearchParams['type'], Row> {
  params: SearchParams & { type: Type };
  row: Row;
}
type BidSearch = 'all_bids' | 'shortlisted_bids' | 'invitations_bids';

function FoundWriter({ params: { order, isInvite }, row }: Found<'writers', Writer>) {
  const { id, isCustomer } = useUser();
  const open = () => {
    sendEvent('writer_search_invite_to_order', {
      screen_class: 'Writer Search',
      screen_name: 'Writer Search',
      writer_expert: row.id,
      customer_id: id,
    });
    openWriter(row, { type: isCustomer ? undefined : 'position' });
  };
  return <WriterCard writer={row} fromList order={order} isInvite={isInvite} pressed={open} />;
}

function FoundBid({ params: { type, order }, row }: Found<BidSearch, OrderBid>) {
  const navigation = useNavigation();
  const { executor, is_invitation } = row;
  if (type === 'invitations_bids') {
    return (
      <WriterCard
        bid={invitationRow(row)}
        writer={executor}
        order={order}
        fromBidding
        inviteBid={navigation.goBack}
      />
    );
  }
  const open = () =>
    navigate('BidScreen', { id: executor.id, bid: row, currOrder: order, is_invitation });
  return (
    <WriterCard
      bid={row}
      writer={executor}
      order={order}
      fromBidding
      pressed={type === 'all_bids' ? open : undefined}
    />
  );
}

/** What was found looks as it does in the list it comes from. */
export function SearchResult({ params, row }: { params: SearchParams; row: SearchRow }) {
  switch (params.type) {
    case 'orders':
      return <OrderCard order={row as OrderListItem} status={params.status} />;
    case 'writers':
      return <FoundWriter params={params} row={row as Writer} />;
    default:
      return <FoundBid params={params} row={row as OrderBid} />;
  }
}

import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useUser } from '@/core/contexts/user';
import { useFrames } from '@/core/live/useFrames';
import type { Routes } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { Profile } from '@/core/profile';
import type { BidProfile, HireResult, OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { Storage } from '@/core/storage';
import { sendEvent } from '@/core/tracking/sendEvent';
import { useRecord } from '@/ui/reading/useRecord';
import { bidActions } from '@/writers/hire/bidActions';
import { HireSheet } from '@/writers/hire/HireSheet';

/** The storage key of the bid chat that the customer opened last. Nothing in the app reads it. */
const ACTIVE_CHAT = 'active_chat';

type BidChat = Pick<Routes['Chat'], 'chat' | 'order_id' | 'bid' | 'wr' | 'order'>;

/** The order and the writer of the bid that a chat is about; nothing in other chats. */
function bidPlace({ chat, order_id, bid, wr, order }: BidChat) {
  const isBidChat = chat.chat_type === 'BID' || (bid !== undefined && bid.status !== 'CANCELED');
  const orderId = chat.order_id ?? order_id ?? order?.id;
  const first = chat.avatar?.[0];
  const writerId = wr?.id ?? (first?.role === 'Writer' ? first.id : undefined);
  if (!isBidChat || orderId === undefined || writerId === undefined) return undefined;
  return { orderId, writerId };
}

interface Offer {
  profile: BidProfile;
  order: Order;
}

/** The bid of a hired writer stays "OPENED", so the order's status counts too. */
const stands = ({ order, profile: { bid } }: Offer) =>
  order.status === 'BIDDING' && Boolean(bid?.price) && (bid.status ?? 'OPENED') === 'OPENED';

const withBid = ({ order, profile }: Offer, fields: Partial<OrderBid>): Offer => ({
  order,
  profile: { ...profile, bid: { ...profile.bid, ...fields } },
});

async function readOffer({ orderId, writerId }: NonNullable<ReturnType<typeof bidPlace>>) {
  const [profile, order] = await Promise.all([
    Profile.getBidProfile(orderId, writerId),
    Orders.getOrder(orderId),
  ]);
  return profile && order && { profile, order };
}

/** Lets a customer hire the writer from the chat about a bid, as long as the bid is open. */
export function useBidHire(params: BidChat, isClosed: boolean) {
  const navigation = useNavigation();
  const { user, isCustomer } = useUser();
  const [hiring, setHiring] = useState<{ bid: OrderBid; order: Order }>();
  const place = isCustomer ? bidPlace(params) : undefined;
  const { record, load, change } = useRecord<{ offer?: Offer }>(
    async () => ({ offer: place && (await readOffer(place)) }),
    { known: {} },
  );
  const offer = record?.offer;

  const activeChat = place && String(params.chat.chat_id);
  useEffect(() => {
    if (activeChat) void Storage.storeData(ACTIVE_CHAT, activeChat);
  }, [activeChat]);
  useFrames('bid', ({ object }) => {
    const isMeant = object?.order_id === place?.orderId && object?.executor?.id === place?.writerId;
    if (place && isMeant) void load();
  });
  useFrames('order', ({ object }) => {
    if (place && object?.id === place.orderId) void load();
  });

  const hire = () => {
    if (!offer) return;
    const { profile, order } = offer;
    const { bid } = profile;
    sendEvent('hire_bid_chat', {
      button_text: 'Hire Writer',
      user_id: user?.id,
      writer_expert: profile.id,
    });
    if (!bid.confirmed) {
      const changeBid = (fields: Partial<OrderBid>) =>
        change(({ offer: known }) => ({ offer: known && withBid(known, fields) }));
      return bidActions({ bid, order, writer: profile, change: changeBid }).askToConfirm();
    }
    setHiring({ bid: { ...bid, executor: profile as unknown as OrderBid['executor'] }, order });
  };

  const openOrder = ({ order: id }: HireResult) =>
    navigation.dispatch(StackActions.popTo('OrderScreen', { id, back: 'orders' }));

  return {
    /** The writer with the bid, while there is one to hire by. */
    profile: offer && stands(offer) && !isClosed ? offer.profile : undefined,
    hire,
    /** To be called when something about the bid may have changed. */
    read: () => void load(),
    sheet: hiring && (
      <HireSheet
        {...hiring}
        hired={() => change({ offer: undefined })}
        open={openOrder}
        closed={() => setHiring(undefined)}
      />
    ),
  };
}

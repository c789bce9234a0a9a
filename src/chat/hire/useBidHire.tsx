import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useUser } from '@/core/contexts/user';
import { handleError } from '@/core/failures/errorHandler';
import { isUnanswered } from '@/core/http/apiError';
import { Ws } from '@/core/live/socket';
import { useFrames } from '@/core/live/useFrames';
import { useLive } from '@/core/live/useLive';
import type { Routes } from '@/core/navigation';
import { Orders } from '@/core/orders';
import { Profile } from '@/core/profile';
import type { BidProfile, HireResult, OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import { Storage } from '@/core/storage';
import { sendEvent } from '@/core/tracking/sendEvent';
import { bidActions } from '@/writers/hire/bidActions';
import { HireSheet } from '@/writers/hire/HireSheet';

/** The customer's bid chat that was opened last; the order's list of bids marks it. */
const ACTIVE_CHAT = 'active_chat';
const RETRY_MS = 5000;

type BidChat = Pick<Routes['Chat'], 'chat' | 'order_id' | 'bid' | 'wr' | 'order'>;

/** What names the bid that a chat is about; nothing where there is none to hire by. */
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

/** The bid of a writer who was hired stays open: only the order tells that nobody else is wanted. */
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

/** Lets a customer hire the writer from the chat about the bid, as long as that is open. */
export function useBidHire(params: BidChat, isClosed: boolean) {
  const navigation = useNavigation();
  const { user, isCustomer } = useUser();
  const [offer, setOffer] = useState<Offer>();
  const [hiring, setHiring] = useState<{ bid: OrderBid; order: Order }>();
  /** The chat is closed, or the writer hired: nothing brings the offer back. */
  const isOver = useRef(false);
  const readings = useRef(0);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const place = isCustomer ? bidPlace(params) : undefined;

  const read = (isQuiet = false) => {
    clearTimeout(retry.current);
    if (!place || isOver.current) return;
    const turn = (readings.current += 1);
    void Storage.storeData(ACTIVE_CHAT, String(params.chat.chat_id));
    const isLatest = () => turn === readings.current && !isOver.current;
    readOffer(place).then(
      (reply) => isLatest() && setOffer(reply),
      (failure: unknown) => {
        if (!isLatest()) return;
        if (!isQuiet) handleError(failure);
        if (isUnanswered(failure)) retry.current = setTimeout(() => read(true), RETRY_MS);
      },
    );
  };
  const open = useEffectEvent(() => read());
  useEffect(() => {
    open();
    const [turns, next] = [readings, retry];
    return () => {
      turns.current += 1;
      clearTimeout(next.current);
    };
  }, []);
  useLive<void>(
    (listener) => Ws.reopened.subscribe(listener),
    () => read(),
  );
  useFrames('bid', ({ object }) => {
    if (object?.order_id === place?.orderId && object?.executor?.id === place?.writerId) read();
  });
  useFrames('order', ({ object }) => {
    if (object?.id === place?.orderId) read();
  });

  const end = () => {
    isOver.current = true;
    setOffer(undefined);
  };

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
      const change = (fields: Partial<OrderBid>) =>
        setOffer((known) => known && withBid(known, fields));
      return bidActions({ bid, order, writer: profile, change }).askToConfirm();
    }
    setHiring({ bid: { ...bid, executor: profile as unknown as OrderBid['executor'] }, order });
  };

  const openOrder = ({ order: id }: HireResult) =>
    navigation.dispatch(StackActions.popTo('OrderScreen', { id, back: 'orders' }));

  return {
    /** The writer with the bid, while there is one to hire by. */
    profile: offer && stands(offer) && !isClosed ? offer.profile : undefined,
    hire,
    /** Something about the bid may have changed. */
    read: () => read(),
    /** The chat was closed. */
    lock: end,
    /** The chat is open again. */
    unlock() {
      isOver.current = false;
      read();
    },
    sheet: hiring && (
      <HireSheet {...hiring} hired={end} open={openOrder} closed={() => setHiring(undefined)} />
    ),
  };
}

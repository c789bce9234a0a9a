import { useFeatureIsOn } from '@growthbook/growthbook-react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Order } from '@/core/records/order';
import { BiddingHelperBanner } from './BiddingHelperBanner';

interface SupportOfferProps {
  order: Order;
  style?: StyleProp<ViewStyle>;
}

/** Offers the help of support to a customer who takes long to choose. */
export function SupportOffer({ order, style }: SupportOfferProps) {
  const isOffered = useFeatureIsOn('pick_right_expert');
  const { id, status, pick_right_expert_feature_date: date } = order;
  if (!isOffered || status !== 'BIDDING' || !date) return null;
  return <BiddingHelperBanner key={id} order_id={id} status_change_date={date} style={style} />;
}

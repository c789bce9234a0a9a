import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Billing } from '@/core/billing';
import { accountDate } from '@/core/profile/accountDate';
import type { Order } from '@/core/records/order';
import { AppText } from '@/ui/text/AppText';
import { Fact } from './Fact';

/** The number of bids, with the price of the writer's own bid or the lowest possible one. */
export function BidFacts({ order }: { order: Order }) {
  const { bid, blocked, bids_count } = order;
  const count = bids_count ?? 0;
  const isFirst = count === 0 || (count === 1 && Boolean(bid));
  return (
    <>
      <Sides
        start={
          isFirst ? (
            <Fact label="Your bid will be" value="first" />
          ) : (
            <Fact label="Open bids:" value={count} />
          )
        }
        end={
          bid &&
          !blocked && (
            <>
              <Fact label="My bid:" value={Billing.inDollars(bid.price)} />
              <Share percent={bid.percent} />
            </>
          )
        }
      />
      {!bid && <PriceRow order={order} />}
    </>
  );
}

function PriceRow({ order }: { order: Order }) {
  const { has_invite, invite_state, invite_date, blocked, price, offer } = order;
  const least = <Fact label="Min. price:" value={Billing.inDollars(price)} />;
  const share = <Share percent={offer} />;
  if (!has_invite || blocked) return <Sides start={least} end={share} />;
  if (invite_state === 'DECLINED') return null;
  return (
    <Sides
      start={
        <>
          <Fact label="You are" value="invited" tone="primary" rest=" to this order" />
          <AppText size={12} tone="second">
            {accountDate(invite_date, 'MMMM Do')}
          </AppText>
        </>
      }
      end={
        <>
          {least}
          {share}
        </>
      }
    />
  );
}

/** Nothing when the server does not tell the share. */
function Share({ percent }: { percent?: number | null }) {
  return percent ? <Fact label="My share:" value={`${percent}%`} /> : null;
}

function Sides({ start, end }: { start: ReactNode; end: ReactNode }) {
  return (
    <View style={styles.sides}>
      <View style={styles.start}>{start}</View>
      <View style={styles.end}>{end}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  start: { flexShrink: 1, gap: 2 },
  end: { alignItems: 'flex-end', gap: 2 },
});

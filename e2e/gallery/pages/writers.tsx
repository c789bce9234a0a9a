import { GrowthBookProvider } from '@growthbook/growthbook-react';
import { type ReactNode, useState } from 'react';
import { Auth } from '@/core/auth';
import { UserAuthProvider } from '@/core/contexts/user';
import type { HirePreview, OrderBid } from '@/core/records/bid';
import type { Order } from '@/core/records/order';
import type { User } from '@/core/records/user';
import type { Writer } from '@/core/records/writer';
import { gb } from '@/core/settings/featureFlags';
import { useRecord } from '@/ui/reading/useRecord';
import { AppBottomSheet, type SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { WriterCard } from '@/writers/card/WriterCard';
import { HireOffer } from '@/writers/hire/HireOffer';
import { Sample } from '../Sample';

const writer: Writer = {
  id: 7,
  nickname: 'Dr. Osei',
  avatar: null,
  is_online: true,
  is_online_date_modified: null,
  is_blocked: false,
  is_favourite: true,
  score: 1,
  suspended: false,
  short_about: 'Ph.D. in Public Health. Clear, well-sourced research papers.',
  orders_by_subjects: ['Nursing', 'Public Health', 'Psychology', 'Ethics'].map((title, index) => ({
    title,
    completed: 40 - index,
  })),
  stats: {
    rating: 4.9,
    reviews: 218,
    orders_completed_total: 3_560,
    orders_completed_percent: 98,
  },
  actions: { can_add_to_favourite: true },
};
const order = { id: 3 } as Order;
const bid: OrderBid = {
  id: 5,
  executor: writer,
  price: 12_350,
  status: 'OPENED',
  confirmed: true,
  chat_info: { id: 4, unread_messages: 2 },
};
const invitation: OrderBid = {
  ...bid,
  price: undefined,
  is_invitation: true,
  state: 'OPENED',
  create_date: '2026-03-05T14:07:00',
};

const bids: Record<string, Partial<OrderBid>> = {
  'a new bid': {},
  'a bid on the shortlist': { read: true, shortlisted: true },
  'a bid that the customer declined': { status: 'DECLINED', cancel_status: 'BID_DECLINED' },
  'a bid whose writer was just hired': { read: true, hired: true },
  'a bid that its writer took back': {
    status: 'CANCELED',
    cancel_status: 'BID_CANCELED',
    decline_reason_code: 'The deadline is too short',
  },
};
const invitations: Record<string, Partial<OrderBid>> = {
  'an invitation': {},
  'a declined one': { status: 'DECLINED', state: 'DECLINED', cancel_status: 'DECLINED' },
};
const rows: Record<string, Partial<Writer>> = {
  'in the directory': {},
  invited: { invited: true, is_online: false, is_online_date_modified: '2024-01-01' },
  'a long name, blocked': { nickname: 'Professor Maximiliane von Hohenberg', is_blocked: true },
};

/** The widgets know the customer from the session. */
function SignedIn({ children }: { children: ReactNode }) {
  useState(() => Auth.setCurrentUserValue({ id: 1, role: 'customer' } as User));
  return (
    <GrowthBookProvider growthbook={gb}>
      <UserAuthProvider>{children}</UserAuthProvider>
    </GrowthBookProvider>
  );
}

export const BidCards = () => (
  <SignedIn>
    {Object.entries(bids).map(([title, fields]) => (
      <Sample key={title} title={title}>
        <WriterCard
          fromBidding
          showUnblock
          writer={writer}
          order={order}
          bid={{ ...bid, ...fields }}
        />
      </Sample>
    ))}
  </SignedIn>
);

export const WriterCards = () => (
  <SignedIn>
    {Object.entries(invitations).map(([title, fields]) => (
      <Sample key={title} title={title}>
        <WriterCard fromBidding writer={writer} order={order} bid={{ ...invitation, ...fields }} />
      </Sample>
    ))}
    {Object.entries(rows).map(([title, fields]) => (
      <Sample key={title} title={title}>
        <WriterCard fromList showUnblock writer={{ ...writer, ...fields }} />
      </Sample>
    ))}
  </SignedIn>
);

const hireSheet = (preview?: HirePreview) =>
  function HireSheetPage() {
    const present = (sheet: SheetHandle | null) => sheet?.present();
    const offer = useRecord<HirePreview>(() => new Promise(() => {}), { known: preview });
    return (
      <SignedIn>
        <AppBottomSheet bottomSheetRef={present} snap={450}>
          <HireOffer offer={offer} bid={bid} order={order} closeModal={() => undefined} />
        </AppBottomSheet>
      </SignedIn>
    );
  };

const covered: HirePreview = {
  status: true,
  contract_total_amount: 12_350,
  amount_to_deposit: 0,
  customer_balance: 20_000,
};

export const hireSheets = {
  hireSheet: hireSheet(covered),
  hireSheetShort: hireSheet({
    ...covered,
    status: false,
    amount_to_deposit: 10_350,
    customer_balance: 2_000,
  }),
  hireSheetLoading: hireSheet(),
};

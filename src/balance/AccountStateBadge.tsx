import type { PaymentAccount } from '@/core/records/billing';
import { StateBadge } from '@/ui/StateBadge';

/** Green, purple, and for whatever else the server says yellow. */
const LOOKS = new Map([
  ['verified', 'approved'],
  ['unverified', 'incomplete'],
]);

export function AccountStateBadge({ account }: { account: PaymentAccount }) {
  return <StateBadge state={LOOKS.get(account.state) ?? 'updated'} title={account.state_title} />;
}

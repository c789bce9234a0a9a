import { useParams } from '@/ui/navigation/routes';
import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { usePaymentAccount } from '../usePaymentAccount';
import { UnverifiedPaymentAccount } from './UnverifiedPaymentAccount';

/** A payout account, and the documents that prove it. */
export default function PaymentAccountDetails() {
  const { id } = useParams<'PaymentAccountDetails'>().account;
  const { account, hasFailed, load } = usePaymentAccount(id);
  if (hasFailed) return <NotLoaded title="This account could not be loaded" retry={load} />;
  return account ? <UnverifiedPaymentAccount account={account} /> : <ScreenLoading />;
}

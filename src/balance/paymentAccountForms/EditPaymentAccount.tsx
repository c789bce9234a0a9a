import { useParams } from '@/ui/navigation/routes';
import { NotLoaded } from '@/ui/NotLoaded';
import { ScreenLoading } from '@/ui/ScreenLoading';
import { usePaymentAccount } from '../usePaymentAccount';
import { FormOfKind } from './FormOfKind';

/** Changes the billing information of a payout account; each kind has a route of its own. */
export default function EditPaymentAccount() {
  const { account, hasFailed, load } = usePaymentAccount(useParams<'BankCardInfo'>().account.id);
  if (hasFailed) return <NotLoaded title="This account could not be loaded" retry={load} />;
  return account ? <FormOfKind task={{ account }} /> : <ScreenLoading />;
}

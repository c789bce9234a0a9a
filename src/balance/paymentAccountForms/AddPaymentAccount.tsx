import { useParams } from '@/ui/navigation/routes';
import { FormOfKind } from './FormOfKind';

/** Adds a payout account of the kind that was chosen in the list. */
export default function AddPaymentAccount() {
  const { type, token } = useParams<'AddPaymentAccount'>();
  return <FormOfKind task={{ type, token }} />;
}

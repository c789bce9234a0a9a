import { useUser } from '@/core/contexts/user';
import type { PublicProfile } from '@/core/records/account';
import { translate } from '@/core/texts';
import { CustomerSatisfactionCards } from './CustomerSatisfactionCards';
import { ProfileProgressBar } from './ProfileProgressBar';

/** What the writer has done so far; only the writer sees how the chats were rated. */
export function WriterStatistics({ writer }: { writer: PublicProfile }) {
  const { id } = useUser();
  const { stats, customer_satisfaction } = writer;
  return (
    <>
      {customer_satisfaction && id === writer.id && (
        <CustomerSatisfactionCards satisfaction={customer_satisfaction} />
      )}
      <ProfileProgressBar
        label={translate('WRITER.ORDERS_COMPLETED')}
        writer={writer}
        value={stats?.orders_completed_total}
        value_bar={(stats?.orders_completed_percent ?? 0) / 100}
      />
      {Boolean(writer.orders_by_subjects?.length) && (
        <ProfileProgressBar
          label={translate('WRITER.ORDERS_BY_SUBJECT')}
          writer={writer}
          property="orders_by_subjects"
        />
      )}
      {Boolean(writer.orders_by_types?.length) && (
        <ProfileProgressBar
          label={translate('WRITER.ORDERS_BY_TYPES')}
          writer={writer}
          property="orders_by_types"
        />
      )}
    </>
  );
}

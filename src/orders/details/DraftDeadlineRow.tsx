import dayjs from 'dayjs';
import { accountDate } from '@/core/profile/accountDate';
import { OrderDetailsRow } from './OrderDetailsRow';

/** When an early draft of the paper is due. */
export function DraftDeadlineRow({ deadline }: { deadline: string }) {
  const isOverdue = dayjs().isAfter(deadline);
  const date = accountDate(deadline);
  return (
    <OrderDetailsRow
      title="Draft Deadline"
      value={isOverdue ? `${date} (Overdue)` : date}
      isOverdue={isOverdue}
    />
  );
}

import type { BidReason } from '@/core/records/contract';
import type { ReasonOption } from '@/ui/reasons/reasonList';

/** The reasons for what a writer does with a bid; their ids are kept as text. */
export async function namedReasons(
  read: () => Promise<{ objects: BidReason[] } | undefined>,
): Promise<ReasonOption[]> {
  const reply = await read();
  return (reply?.objects ?? []).map((reason) => ({
    ...reason,
    value: String(reason.id),
    title: reason.name,
  }));
}

import { useEffect, useEffectEvent } from 'react';
import { Billing } from '@/core/billing';
import type { OrderFile } from '@/core/records/file';
import { uploadTargets } from '@/files/upload/uploadTarget';
import { useUploads } from '@/files/useUploads';
import { useInfiniteList } from '@/ui/lists/useInfiniteList';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';

/** The documents that were handed in for a payout account. */
export function useVerificationFiles(accountId: number) {
  const { list, data, show, ...paged } = useInfiniteList(() =>
    Billing.getVerificationFiles<OrderFile>(accountId),
  );
  const { uploads, upload, dismiss, ...picked } = useUploads();

  const load = async () => {
    await paged.load();
    picked.leaveOutListed(list.objects);
  };
  const open = useEffectEvent(() => void load());
  useEffect(() => open(), []);

  return {
    ...paged,
    load,
    files: data?.objects ?? [],
    actions: data?.actions,
    isRead: data !== undefined,
    uploads,
    upload: () => upload(uploadTargets.payoutDocuments(accountId)),
    dismiss,

    /** Takes a deleted file out of the list. */
    drop({ id }: OrderFile) {
      easeOnIOS();
      picked.dropStored(id);
      list.remove(id);
      show();
    },
  };
}

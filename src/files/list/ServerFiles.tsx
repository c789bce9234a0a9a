import { useEffect, useEffectEvent } from 'react';
import type { UploadTarget } from '@/core/files/uploadTarget';
import type { InfiniteList } from '@/core/lists/infiniteList';
import { SocketEvents } from '@/core/live/socketNames';
import { useFrames } from '@/core/live/useFrames';
import { useWhenOutdated } from '@/core/live/useWhenOutdated';
import type { FileListActions, OrderFile } from '@/core/records/file';
import type { Order } from '@/core/records/order';
import { tryAgain } from '@/core/tryAgain';
import { RELOAD_DELAY_MS, usePagedList } from '@/ui/lists/usePagedList';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { useChangeEffect } from '@/ui/useChangeEffect';
import { unlisted, useOtherUploads, useUploads } from '../useUploads';
import type { FileListLook } from './fileListLook';
import { FileRows } from './FileRows';

/** The streams on which the server reports files that the other side has sent. */
const FILE_STREAMS = ['customer_files', 'executor_files'] as const;

export type FilePages = InfiniteList<OrderFile, { actions: FileListActions }>;

export type OrderOfFiles = Partial<Pick<Order, 'id' | 'status'>>;

interface ServerFilesProps {
  look: FileListLook;
  order?: OrderOfFiles | null;
  pages: FilePages;
  target?: UploadTarget;
}

/** The files that the server lists, with those that are on their way there on top. */
export function ServerFiles({ look, order, pages, target }: ServerFilesProps) {
  const { id: orderId, status } = order ?? {};
  const { data, rows = [], pager, ...paged } = usePagedList(() => pages);
  const { uploads, upload, dismiss, ...picked } = useUploads(target);

  const read = async (reading: () => Promise<boolean>) => {
    const arrived = picked.arrived();
    if (await reading()) picked.forget(arrived);
  };
  const load = () => read(() => pager.load());
  // Uploads that finished earlier leave the queue: unless deleted, they are in the server's list.
  const open = useEffectEvent(() => picked.forget(picked.arrived()));
  useEffect(() => open(), []);

  const refresh = () => read(() => pager.refresh());
  const show = async (file: OrderFile) => {
    await refresh();
    // The reply may have been lost, or the server may list a new file only a moment later.
    const isListed = pager.objects.some(({ id }) => id === file.id);
    if (!isListed) tryAgain(() => void refresh(), RELOAD_DELAY_MS);
  };
  useWhenOutdated(refresh);
  // What may be done with the files depends on how their order stands.
  useChangeEffect(refresh, [status]);
  useFrames(FILE_STREAMS, ({ event, order_id, file }) => {
    if (event === SocketEvents.UPLOAD && Number(order_id) === orderId && file) void show(file);
  });
  useOtherUploads(uploads, (file) => void show(file));

  const drop = (file: OrderFile) => {
    easeOnIOS();
    picked.dropStored(file);
    pager.remove(file.id);
  };

  return (
    <FileRows
      look={look}
      files={data || uploads.length > 0 ? [...unlisted(uploads, rows), ...rows] : undefined}
      actions={data?.actions}
      pages={{
        ...paged,
        pager: {
          load,
          loadMore: () => pager.loadMore(),
          scrolledTo: (index) => pager.scrolledTo(index),
        },
      }}
      hasOrder={orderId !== undefined}
      upload={target && (() => upload(target, look.showTypes))}
      localDeleteFunction={dismiss}
      fileDeleted={drop}
    />
  );
}

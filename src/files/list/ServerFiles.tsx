import { useEffect, useEffectEvent } from 'react';
import type { UploadTarget } from '@/core/files/uploadTarget';
import { onStream } from '@/core/live/onStream';
import { Ws } from '@/core/live/socket';
import { SocketEvents } from '@/core/live/socketNames';
import type { OrderFile } from '@/core/records/file';
import { usePagedList } from '@/ui/lists/usePagedList';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { unlisted, useUploads } from '../useUploads';
import { FileRows } from './FileRows';
import type { FileListLook, FilePages } from './OrderDraftFiles';

/** On which the server tells of files that the other side has sent. */
const FILE_STREAMS = ['customer_files', 'executor_files'] as const;

interface ServerFilesProps {
  look: FileListLook;
  orderId?: number;
  pages: FilePages;
  target?: UploadTarget;
}

/** The files that the server lists, with those that are on their way there on top. */
export function ServerFiles({ look, orderId, pages, target }: ServerFilesProps) {
  const { data, rows = [], pager, ...paged } = usePagedList(() => pages);
  const { uploads, upload, sendAgain, dismiss, ...picked } = useUploads();

  const read = async (reading: () => Promise<boolean>) => {
    const arrived = picked.arrived();
    if (await reading()) picked.forget(arrived);
  };
  const load = () => read(() => pager.load());
  const refresh = useEffectEvent(() => void read(() => pager.refresh()));
  useEffect(() => {
    if (orderId === undefined) return;
    const ends = [
      onStream(FILE_STREAMS, ({ event, order_id, file }) => {
        if (event === SocketEvents.UPLOAD && Number(order_id) === orderId && file) refresh();
      }),
      Ws.reopened.subscribe(refresh),
    ];
    return () => ends.forEach((end) => end());
  }, [orderId]);

  const drop = ({ id }: OrderFile) => {
    easeOnIOS();
    picked.dropStored(id);
    pager.remove(id);
  };

  return (
    <FileRows
      look={look}
      files={data || uploads.length > 0 ? [...unlisted(uploads, rows), ...rows] : undefined}
      actions={data?.actions}
      pages={{ ...paged, pager: { load, loadMore: () => pager.loadMore() } }}
      hasOrder={orderId !== undefined}
      upload={target && (() => upload(target, look.showTypes))}
      sendAgain={sendAgain}
      localDeleteFunction={dismiss}
      fileDeleted={drop}
    />
  );
}

import { useEffect, useEffectEvent } from 'react';
import { onStream } from '@/core/live/onStream';
import { SocketEvents } from '@/core/live/socketNames';
import type { OrderFile } from '@/core/records/file';
import { useInfiniteList } from '@/ui/lists/useInfiniteList';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import type { UploadTarget } from '../upload/uploadTarget';
import { useUploads } from '../useUploads';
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
  const { list, data, show, ...paged } = useInfiniteList(() => pages);
  const { uploads, upload, sendAgain, dismiss, ...picked } = useUploads();

  const load = async () => {
    picked.beforeReading();
    await paged.load();
    picked.leaveOutListed(list.objects);
  };
  const reload = useEffectEvent(() => void load());
  useEffect(() => reload(), []);
  useEffect(() => {
    if (orderId === undefined) return;
    return onStream(FILE_STREAMS, ({ event, order_id, file }) => {
      if (event === SocketEvents.UPLOAD && Number(order_id) === orderId && file) reload();
    });
  }, [orderId]);

  const drop = ({ id }: OrderFile) => {
    easeOnIOS();
    picked.dropStored(id);
    list.remove(id);
    show();
  };

  return (
    <FileRows
      {...look}
      {...paged}
      files={[...uploads, ...(data?.objects ?? [])]}
      actions={data?.actions}
      isRead={data !== undefined}
      hasOrder={orderId !== undefined}
      load={load}
      upload={target && (() => upload(target, look.showTypes))}
      sendAgain={sendAgain}
      localDeleteFunction={dismiss}
      fileDeleted={drop}
    />
  );
}

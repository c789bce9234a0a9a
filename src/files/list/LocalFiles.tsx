import { useEffect, useEffectEvent, useState } from 'react';
import type { UploadTarget } from '@/core/files/uploadTarget';
import type { OrderFile } from '@/core/records/file';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { isSending, storedFile, useUploads } from '../useUploads';
import { commentFiles } from './commentFiles';
import { FileRows } from './FileRows';
import type { FileListLook } from './OrderDraftFiles';

interface LocalFilesProps {
  look: FileListLook;
  orderId?: number;
  target?: UploadTarget;
  handleFilesId?: (ids: number[]) => void;
  checkUpload?: (isUploading: boolean) => void;
}

/** Files that are uploaded for something that is not sent yet. */
export function LocalFiles({ look, orderId, target, handleFilesId, checkUpload }: LocalFilesProps) {
  const { uploads, upload, sendAgain, dismiss, dropStored } = useUploads();
  const restores = orderId !== undefined && look.endShowUpload !== false;
  const [restored, setRestored] = useState<OrderFile[]>([]);
  const [isRead, setRead] = useState(!restores);
  const [isPicking, setPicking] = useState(false);

  const stored = [...uploads.flatMap((item) => storedFile(item) ?? []), ...restored];
  const ids = stored.map(({ id }) => id).join();

  useEffect(() => {
    if (!restores) return;
    void commentFiles.read(orderId).then((files) => {
      setRestored(files);
      setRead(true);
    });
  }, [restores, orderId]);

  const report = useEffectEvent(() => {
    handleFilesId?.(stored.map(({ id }) => id));
    if (restores) void commentFiles.keep(orderId, stored);
  });
  useEffect(() => {
    if (isRead) report();
  }, [ids, isRead]);

  const isUploading = isPicking || uploads.some(isSending);
  const tell = useEffectEvent((isOn: boolean) => checkUpload?.(isOn));
  useEffect(() => tell(isUploading), [isUploading]);

  const pick = async (to: UploadTarget) => {
    setPicking(true);
    await upload(to, look.showTypes);
    setPicking(false);
  };
  const drop = ({ id }: OrderFile) => {
    easeOnIOS();
    dropStored(id);
    setRestored((files) => files.filter((file) => file.id !== id));
  };

  return (
    <FileRows
      look={look}
      files={isRead ? [...uploads, ...restored] : undefined}
      isLocal
      hasOrder={orderId !== undefined}
      upload={target && (() => pick(target))}
      sendAgain={sendAgain}
      localDeleteFunction={dismiss}
      fileDeleted={drop}
    />
  );
}

import { useEffect, useEffectEvent, useState } from 'react';
import type { UploadTarget } from '@/core/files/uploadTarget';
import type { OrderFile } from '@/core/records/file';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { isSending, storedFile, unlisted, useUploads } from '../useUploads';
import { commentFiles } from './commentFiles';
import type { FileListLook } from './fileListLook';
import { FileRows } from './FileRows';

interface FilesOfCommentProps {
  look: FileListLook;
  orderId?: number;
  target?: UploadTarget;
  handleFilesId?: (ids: number[]) => void;
  checkUpload?: (isUploading: boolean) => void;
}

/** Files that are uploaded for something that is not sent yet. */
export function FilesOfComment({
  look,
  orderId,
  target,
  handleFilesId,
  checkUpload,
}: FilesOfCommentProps) {
  const { uploads: picked, upload, dismiss, dropStored, arrived, forget } = useUploads(target);
  const restores = orderId !== undefined;
  const [restored, setRestored] = useState<OrderFile[]>([]);
  const [isRead, setRead] = useState(!restores);
  const [isPicking, setPicking] = useState(false);

  const uploads = unlisted(picked, restored);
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
  const drop = (dropped: OrderFile) => {
    easeOnIOS();
    dropStored(dropped);
    setRestored((files) => files.filter(({ id }) => id !== dropped.id));
  };

  // When the list closes, finished uploads leave the queue. Next time they are read from storage.
  const leave = useEffectEvent(() => forget(arrived()));
  useEffect(() => () => leave(), []);

  return (
    <FileRows
      look={look}
      files={isRead ? [...uploads, ...restored] : undefined}
      isLocal
      hasOrder={orderId !== undefined}
      upload={target && (() => pick(target))}
      localDeleteFunction={dismiss}
      fileDeleted={drop}
    />
  );
}

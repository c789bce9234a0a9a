import { useEffect, useEffectEvent, useState } from 'react';
import { useUser } from '@/core/contexts/user';
import type { OrderFile } from '@/core/records/file';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import type { FilePlace } from '../local/fileRights';
import { FileService } from '../local/FileService';
import { useLocalCopy } from '../local/LocalCopy';

/** A file of the server and what the user can do with it. */
export function useStoredFile(file: OrderFile, place: FilePlace, autoDownload: boolean) {
  const { user } = useUser();
  const service = new FileService(file, place);
  const copy = useLocalCopy(service.copy);
  const [seenAt, setSeenAt] = useState<string>();
  const [isLeaving, setLeaving] = useState(false);
  const [isGone, setGone] = useState(false);
  const isThere = copy === true;

  const look = useEffectEvent(() => {
    void (autoDownload ? service.downloadUnasked() : service.isFileExist());
  });
  useEffect(() => look(), []);

  return {
    isThere,
    /** The percent downloaded; nothing unless a download runs. */
    percent: typeof copy === 'number' ? copy : null,
    /** When the user has opened it on this screen. */
    seenAt,
    isLeaving,
    /** The file was deleted; a message can still refer to it. */
    isGone: isGone || file.is_deleted === true,

    /** Opens the file, which is downloaded first when it is not there yet. */
    async open() {
      if (!user || isGone || file.is_deleted) return;
      setSeenAt(new Date().toISOString());
      // The copy on the phone may have been deleted since.
      if (isThere && (await service.isFileExist())) return service.openFile();
      easeOnIOS();
      await service.downloadFile();
    },

    share: () => service.shareFile(),

    /** Resolves with whether the server has deleted the file. */
    async remove() {
      if (isLeaving) return false;
      setLeaving(true);
      const isDeleted = await service.deleteFile();
      setLeaving(false);
      setGone(isDeleted);
      return isDeleted;
    },
  };
}

import { handleError } from '@/core/failures/errorHandler';
import { uploadTargets } from '@/core/files/uploadTarget';
import { useLive } from '@/core/live/useLive';
import type { DocumentSection, WriterApplication } from '@/core/records/application';
import type { OrderFile } from '@/core/records/file';
import { unlisted, useUploads } from '@/files/useUploads';
import { useRecord } from '@/ui/reading/useRecord';
import { Application } from '../Application';

/** One section with its files, and what was picked for it in this visit. */
export function useSection(key: DocumentSection) {
  const { uploads, dismiss, sendAgain, ...picked } = useUploads();

  const { record, failure, load, change } = useRecord(async () => {
    const arrived = picked.arrived();
    const section = await Application.getSection(key);
    picked.forget(arrived);
    return section;
  });
  // The news do not name the files, whose reviews change also while the section's state stays.
  const follow = ({ sections }: WriterApplication) => {
    if (sections[key] && sections[key] !== 'inactive') void load();
  };
  useLive<WriterApplication>(
    (listener) => Application.socketApplication().subscribe(listener),
    follow,
  );

  const upload = async () => {
    try {
      const { id } = Application.application ?? (await Application.getApplication());
      await picked.upload(uploadTargets.applicationDocuments(id, key));
    } catch (reason) {
      handleError(reason);
    }
  };

  /** Takes a deleted file out of the list, and asks how the section stands without it. */
  const drop = ({ id }: OrderFile) => {
    picked.dropStored(id);
    change(({ assets }) => ({ assets: assets.filter((file) => file.id !== id) }));
    void load();
  };

  const fresh = unlisted(uploads, record?.assets ?? []);
  return {
    section: record,
    files: record && [...fresh, ...record.assets],
    failure,
    load,
    upload,
    dismiss,
    sendAgain,
    drop,
  };
}

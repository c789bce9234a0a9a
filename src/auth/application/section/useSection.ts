import { handleError } from '@/core/failures/errorHandler';
import { uploadTargets } from '@/core/files/uploadTarget';
import { useSubscription } from '@/core/live/useSubscription';
import type { DocumentSection, WriterApplication } from '@/core/records/application';
import type { OrderFile } from '@/core/records/file';
import { readUntilShown } from '@/core/saving/readUntilShown';
import { unlisted, useOtherUploads, useUploads } from '@/files/useUploads';
import { useRecord } from '@/ui/reading/useRecord';
import { Application } from '../Application';

/** One section with its files and uploads. */
export function useSection(key: DocumentSection) {
  const applicationId = Application.application?.id;
  const place = applicationId && uploadTargets.applicationDocuments(applicationId, key);
  const { uploads, dismiss, ...picked } = useUploads(place || undefined);

  const { record, failure, load, change } = useRecord(async () => {
    const arrived = picked.arrived();
    // The server may list uploaded files only a moment later.
    const section = await readUntilShown(
      () => Application.getSection(key),
      ({ assets }) => unlisted(arrived, assets).length === 0,
    );
    picked.forget(arrived);
    return section;
  });
  // Each frame is a reason to read the section again: frames lack the files, whose reviews can
  // change while the section's state stays the same.
  const follow = ({ sections }: WriterApplication) => {
    if (sections[key] && sections[key] !== 'inactive') void load();
  };
  useSubscription<WriterApplication>(
    (listener) => Application.socketApplication().subscribe(listener),
    follow,
  );
  useOtherUploads(uploads, () => void load());

  const upload = async () => {
    try {
      const { id } = Application.application ?? (await Application.getApplication());
      await picked.upload(uploadTargets.applicationDocuments(id, key));
    } catch (reason) {
      handleError(reason);
    }
  };

  /** Takes a deleted file out of the list, and reads the section's new state. */
  const drop = (dropped: OrderFile) => {
    picked.dropStored(dropped);
    change(({ assets }) => ({ assets: assets.filter(({ id }) => id !== dropped.id) }));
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
    drop,
  };
}

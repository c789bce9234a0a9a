import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/errorHandler';
import type {
  ApplicationSection,
  DocumentSection,
  WriterApplication,
} from '@/core/records/application';
import type { OrderFile } from '@/core/records/file';
import type { FileQueueObject } from '@/files/FileQueueObject';
import { FileUploaderService } from '@/files/FileUploaderService';
import { FileUploadFacade } from '@/files/FileUploadFacade';
import { uploadTargets } from '@/files/upload/uploadTarget';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { Application } from '../Application';

const storedId = ({ state }: FileQueueObject) =>
  state.status === 'success' ? state.response.id : undefined;

/** One section with its files, and what was picked for it in this visit. */
export function useSection(key: DocumentSection) {
  const [section, setSection] = useState<ApplicationSection | null>(null);
  const [uploads, setUploads] = useState<FileQueueObject[]>([]);
  const [isLoading, setLoading] = useState(true);

  const show = (loaded: ApplicationSection) => {
    const isListed = (item: FileQueueObject) =>
      loaded.assets.some(
        ({ id, front_id }) => id === storedId(item) || front_id === item.file.front_id,
      );
    setSection(loaded);
    setUploads((items) => items.filter((item) => !isListed(item)));
  };

  const load = () =>
    Application.getSection(key)
      .then(show, handleError)
      .finally(() => setLoading(false));

  const upload = async () => {
    try {
      const { id } = Application.application ?? (await Application.getApplication());
      const target = uploadTargets.applicationDocuments(id, key);
      await new FileUploadFacade(target).showDialog();
      const added = FileUploaderService.queue.value.filter((item) => item.target === target);
      if (added.length === 0) return;
      easeOnIOS();
      setUploads((items) => [...added, ...items]);
    } catch (failure) {
      handleError(failure);
    }
  };

  const dismiss = (dismissed: FileQueueObject) => {
    easeOnIOS();
    setUploads((items) => items.filter((item) => item !== dismissed));
  };

  /** Takes a deleted file out of the list, and asks how the section stands without it. */
  const drop = ({ id }: OrderFile) => {
    easeOnIOS();
    setUploads((items) => items.filter((item) => storedId(item) !== id));
    setSection(
      (known) => known && { ...known, assets: known.assets.filter((file) => file.id !== id) },
    );
    void load();
  };

  const follow = useEffectEvent(({ sections }: WriterApplication) => {
    const state = sections[key];
    if (!state || state === 'inactive') return;
    // A declined section is one that is to do again.
    setSection((known) =>
      known && !(known.state === 'declined' && state === 'incomplete')
        ? { ...known, state }
        : known,
    );
  });
  const open = useEffectEvent(() => void load());

  useEffect(() => {
    open();
    const stop = Application.socketApplication().subscribe((application) => follow(application));
    return () => {
      stop();
      FileUploaderService.clearQueue();
    };
  }, []);

  return { section, uploads, isLoading, load, upload, dismiss, drop };
}

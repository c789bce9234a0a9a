import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/errorHandler';
import type {
  ApplicationSection,
  DocumentSection,
  WriterApplication,
} from '@/core/records/application';
import { FileUploadFacade } from '@/files/FileUploadFacade';
import { FileUploaderService } from '@/files/FileUploaderService';
import type { FileQueueObject } from '@/files/FileQueueObject';
import { uploadTargets } from '@/files/upload/uploadTarget';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { Application } from '../Application';

const isOnItsWay = ({ state }: FileQueueObject) => !state.status || state.status === 'progress';

/** One section with its files, and what was picked for it in this visit. */
export function useSection(key: DocumentSection) {
  const [section, setSection] = useState<ApplicationSection | null>(null);
  const [uploads, setUploads] = useState<FileQueueObject[]>([]);
  const [isLoading, setLoading] = useState(true);

  const show = (loaded: ApplicationSection) => {
    const isListed = ({ file }: FileQueueObject) =>
      loaded.assets.some(({ front_id }) => front_id === file.front_id);
    setSection(loaded);
    setUploads((items) => items.filter((item) => isOnItsWay(item) && !isListed(item)));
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

  const follow = useEffectEvent(({ sections }: WriterApplication) => {
    const state = sections[key];
    if (!state || state === 'inactive') return;
    // A declined section is one that is to do again.
    setSection((known) =>
      known && !(known.state === 'declined' && state === 'incomplete') ? { ...known, state } : known,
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

  return { section, uploads, isLoading, load, upload, dismiss };
}

import { useEffect, useEffectEvent, useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type {
  ApplicationSection,
  DocumentSection,
  WriterApplication,
} from '@/core/records/application';
import type { OrderFile } from '@/core/records/file';
import { uploadTargets } from '@/files/upload/uploadTarget';
import { unlisted, useUploads } from '@/files/useUploads';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { Application } from '../Application';

/** One section with its files, and what was picked for it in this visit. */
export function useSection(key: DocumentSection) {
  const [section, setSection] = useState<ApplicationSection | null>(null);
  const [isLoading, setLoading] = useState(true);
  const { uploads, dismiss, sendAgain, ...picked } = useUploads();

  const load = () => {
    const arrived = picked.arrived();
    const show = (loaded: ApplicationSection) => {
      setSection(loaded);
      picked.forget(arrived);
    };
    return Application.getSection(key)
      .then(show, handleError)
      .finally(() => setLoading(false));
  };

  const upload = async () => {
    try {
      const { id } = Application.application ?? (await Application.getApplication());
      await picked.upload(uploadTargets.applicationDocuments(id, key));
    } catch (failure) {
      handleError(failure);
    }
  };

  /** Takes a deleted file out of the list, and asks how the section stands without it. */
  const drop = ({ id }: OrderFile) => {
    easeOnIOS();
    picked.dropStored(id);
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
    return Application.socketApplication().subscribe((application) => follow(application));
  }, []);

  const fresh = unlisted(uploads, section?.assets ?? []);
  return { section, uploads: fresh, isLoading, load, upload, dismiss, sendAgain, drop };
}

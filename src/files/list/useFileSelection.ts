import { useState } from 'react';
import type { OrderFile } from '@/core/records/file';
import type { FilePlace } from '../local/fileRights';
import { FileService } from '../local/FileService';
import { FilesService } from '../local/FilesService';

/** Choosing several files of a list, to share or delete them together. */
export function useFileSelection(
  place: FilePlace,
  listed: OrderFile[],
  fileDeleted: (file: OrderFile) => void,
) {
  const [selectMode, setSelectMode] = useState(false);
  const [ids, setIds] = useState<number[]>([]);
  const [isBusy, setBusy] = useState(false);
  const chosen = listed.filter(({ id }) => ids.includes(id));

  const turnSelectMode = (on: boolean) => {
    setSelectMode(on);
    if (!on) setIds([]);
  };
  const work = async (act: () => Promise<void>) => {
    if (isBusy) return;
    setBusy(true);
    await act();
    setBusy(false);
  };

  return {
    selectMode,
    turnSelectMode,
    isBusy,
    chosen,
    isChosen: (file?: OrderFile) => file !== undefined && ids.includes(file.id),
    selectFile: ({ id }: OrderFile) =>
      setIds((known) => (known.includes(id) ? known.filter((one) => one !== id) : [...known, id])),

    share: () => work(() => FilesService.shareFiles(chosen, place)),

    /** Each file leaves the list when the server has deleted it. A failure is shown to the user. */
    remove: () =>
      work(async () => {
        for (const file of chosen) {
          if (await new FileService(file, place).deleteFile()) fileDeleted(file);
        }
        turnSelectMode(false);
      }),
  };
}

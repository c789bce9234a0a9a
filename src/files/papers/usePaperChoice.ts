import { useState } from 'react';
import { handleError } from '@/core/failures/errorHandler';
import type { OrderFile } from '@/core/records/file';
import { deletePaper, type ListedPaper, sharePaper } from './papers';
import type { PaperSelection } from './StoredPaper';

type Place = Omit<ListedPaper, 'file'>;

/** Choosing several papers of a list, to share or delete them together. */
export function usePaperChoice({ type, actions }: Place, fileDeleted: (file: OrderFile) => void) {
  const [files, setFiles] = useState<OrderFile[] | null>(null);
  const [isBusy, setBusy] = useState(false);

  const selection: PaperSelection = {
    chosen: files?.map(({ id }) => id) ?? null,
    toggle: (file) =>
      setFiles((known) => {
        const isOther = ({ id }: OrderFile) => id !== file.id;
        return known?.every(isOther) === false ? known.filter(isOther) : [...(known ?? []), file];
      }),
  };

  /** One after the other; a failure is told, and the others go on. */
  const each = async (act: (paper: ListedPaper) => Promise<void>) => {
    setBusy(true);
    for (const file of files ?? []) await act({ file, type, actions }).catch(handleError);
    setBusy(false);
  };

  return {
    selection,
    isBusy,
    setSelecting: (on: boolean) => setFiles(on ? [] : null),
    share: () => each((paper) => sharePaper(paper, () => undefined)),
    async remove() {
      await each(async (paper) => {
        await deletePaper(paper);
        fileDeleted(paper.file);
      });
      setFiles(null);
    },
  };
}

import { showProblem } from '@/core/failures/errorHandler';
import { checkFormat } from '@/core/files/checkFormat';
import { type PickedFile, pickedFile } from '@/core/files/pickedFile';
import type { ValueSubject } from '@/core/live/subject';
import { useValue } from '@/core/live/useValue';
import { pickFiles } from '../pickFiles';
import type { FileListLook } from './fileListLook';
import { FileRows } from './FileRows';

interface FilesToSendProps {
  look: FileListLook;
  picked: ValueSubject<PickedFile[]>;
}

const ACTIONS = { is_delete: true, is_download: true, is_upload: true };

/** What was picked for an order that is not on the server yet. */
export function FilesToSend({ look, picked }: FilesToSendProps) {
  const files = useValue(picked);
  return (
    <FileRows
      look={look}
      files={files}
      actions={ACTIONS}
      hasOrder={false}
      upload={async () => {
        const added: PickedFile[] = [];
        for (const file of (await pickFiles()).map(pickedFile)) {
          const fault = await checkFormat(file);
          if (fault) showProblem(`${file.filename}: ${fault}`);
          else added.push(file);
        }
        picked.next([...added, ...picked.value]);
      }}
      localDeleteFunction={(id) => picked.next(picked.value.filter((file) => file.front_id !== id))}
    />
  );
}

import { pickedFile } from '@/core/files/pickedFile';
import { useOrderContext } from '@/core/orders/draft/OrderProvider';
import { pickFiles } from '../pickFiles';
import type { FileListLook } from './fileListLook';
import { FileRows } from './FileRows';

/** What a visitor has picked for an order; it is sent when there is an account to send it from. */
export function GuestFiles({ look }: { look: FileListLook }) {
  const { files, addFilesList, removeFile } = useOrderContext();
  return (
    <FileRows
      look={look}
      files={files.objects}
      actions={files.actions}
      hasOrder={false}
      upload={async () => addFilesList((await pickFiles()).map(pickedFile))}
      localDeleteFunction={removeFile}
    />
  );
}

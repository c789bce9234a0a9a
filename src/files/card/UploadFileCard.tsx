import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { useUser } from '@/core/contexts/user';
import { canBeCancelled, type FileUpload, useUploadState } from '@/core/files/FileUpload';
import { easeOnIOS } from '@/ui/motion/easeOnIOS';
import { AppText } from '@/ui/text/AppText';
import { FileButton } from './FileButton';
import { FileCardFrame } from './FileCardFrame';
import { FileProgress } from './FileProgress';
import { FilesDocumentSelect } from './FilesDocumentSelect';
import { FilesDownloadDate } from './FilesDownloadDate';
import { StoredFileCard, type StoredFileCardProps } from './StoredFileCard';

interface UploadFileCardProps extends Omit<StoredFileCardProps, 'file'> {
  item: FileUpload;
  showTypes?: boolean;
  localDelete?: boolean;
  /** Takes it out of the list. */
  drop?: () => void;
}

const NOT_SENT = { file_upload_date: '', file_download_date: null };

/** A picked file, during its upload and after. */
export function UploadFileCard({
  item,
  showTypes,
  localDelete,
  drop,
  ...stored
}: UploadFileCardProps) {
  const { user, isWriter } = useUser();
  // Files that were picked while the list asked for types still need one.
  const [asksType] = useState(showTypes);
  const [type, setType] = useState(item.file.document_type);
  const state = useUploadState(item);
  const { status, progress, response } = state;
  const { filename } = item.file;
  const isSending = status === 'progress';
  const { isRefused } = item;
  const hasFailed = (status === 'error' || status === 'cancel') && !isRefused;
  /** It is sent as soon as the writer has chosen its type. */
  const awaitsType = isWriter && asksType && !isSending && !isRefused;
  const restingMark = user && status !== 'error' ? 'waiting' : 'missing';

  if (status === 'success') {
    return (
      <StoredFileCard
        {...stored}
        file={response}
        autoDownload={false}
        deleteLocally={localDelete ? drop : undefined}
      />
    );
  }

  const chooseType = (chosen: number) => {
    easeOnIOS();
    setType(chosen);
    item.chooseType(chosen);
  };

  return (
    <FileCardFrame
      look={stored.look}
      mark={isSending ? 'busy' : restingMark}
      name={filename}
      remove={localDelete || !isSending ? drop : undefined}
      end={
        isSending && !localDelete ? (
          canBeCancelled(state) && (
            <FileButton icon={X} name={`Cancel ${filename}`} press={() => item.cancel()} />
          )
        ) : (
          <>
            {hasFailed && (
              <FileButton
                icon={RefreshCw}
                name={`Send ${filename} again`}
                press={() => void item.upload()}
              />
            )}
            {drop && <FileButton icon={X} name={`Remove ${filename}`} press={drop} />}
          </>
        )
      }
      foot={
        awaitsType ? (
          <FilesDocumentSelect chosen={type} handleIndexChange={chooseType} />
        ) : (
          // Reserves the space of the dates, which are shown once the file is on the server.
          isSending && !stored.look.is_chat && <FilesDownloadDate file={NOT_SENT} />
        )
      }
    >
      {isSending && (
        <FileProgress name={filename} percent={progress} is_chat={stored.look.is_chat} />
      )}
      {awaitsType && type === undefined && !status && (
        <AppText size={12} tone="second">
          Not sent yet: select its type
        </AppText>
      )}
      {status === 'error' && (
        <AppText size={12} tone="danger">
          {response.error?.message ?? 'Something wrong'}
        </AppText>
      )}
      {status === 'cancel' && (
        <AppText size={12} tone="second">
          Cancelled
        </AppText>
      )}
    </FileCardFrame>
  );
}

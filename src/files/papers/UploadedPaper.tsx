import X from 'lucide-react-native/icons/x';
import { Text } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { type FileQueueObject, useUploadState } from '../FileQueueObject';
import { PaperButton } from './PaperButton';
import { PaperCard } from './PaperCard';
import { PaperProgress } from './PaperProgress';
import { StoredPaper, type StoredPaperProps } from './StoredPaper';

interface UploadedPaperProps extends Omit<StoredPaperProps, 'file'> {
  item: FileQueueObject;
  /** Takes an upload that came to nothing out of the list. */
  dismiss: () => void;
}

/** A file that was picked in this visit, on its way to the server and after. */
export function UploadedPaper({ item, dismiss, ...stored }: UploadedPaperProps) {
  const { txtStyles } = useThemeStyles();
  const { status, progress, response } = useUploadState(item);
  const { filename } = item.file;

  if (status === 'success') return <StoredPaper file={response} {...stored} />;
  if (status === 'error' || status === 'cancel') {
    const isCancelled = status === 'cancel';
    return (
      <PaperCard
        name={filename}
        onPress={isCancelled ? () => void item.upload() : undefined}
        button={<PaperButton icon={X} name={`Remove ${filename}`} press={dismiss} />}
      >
        <Text style={[txtStyles.fs12Regular, isCancelled ? txtStyles.txtUI2 : txtStyles.txtRed]}>
          {isCancelled
            ? 'Cancelled. Tap to upload again'
            : (response?.error?.message ?? 'Something wrong')}
        </Text>
      </PaperCard>
    );
  }
  return (
    <PaperCard
      name={filename}
      button={<PaperButton icon={X} name={`Cancel ${filename}`} press={() => item.cancel()} />}
    >
      <PaperProgress name={filename} percent={progress} />
    </PaperCard>
  );
}

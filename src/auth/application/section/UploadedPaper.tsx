import RotateCw from 'lucide-react-native/icons/rotate-cw';
import X from 'lucide-react-native/icons/x';
import { Text } from 'react-native';
import { type FileQueueObject, useUploadState } from '@/files/FileQueueObject';
import { useThemeStyles } from '@/ui/theme';
import { PaperButton } from './PaperButton';
import { PaperCard } from './PaperCard';
import { PaperProgress } from './PaperProgress';
import { StoredPaper } from './StoredPaper';

interface UploadedPaperProps {
  item: FileQueueObject;
  fileDeleted: () => void;
  /** Takes a failed upload out of the list. */
  dismiss: () => void;
}

/** A file that was picked in this visit, on its way to the server and after. */
export function UploadedPaper({ item, fileDeleted, dismiss }: UploadedPaperProps) {
  const { txtStyles } = useThemeStyles();
  const { status, progress, response } = useUploadState(item);
  const { filename } = item.file;

  if (status === 'success') return <StoredPaper file={response} fileDeleted={fileDeleted} />;
  if (status === 'error') {
    return (
      <PaperCard
        name={filename}
        button={<PaperButton icon={X} name="Remove from the list" press={dismiss} />}
      >
        <Text style={[txtStyles.fs12Regular, txtStyles.txtRed]}>
          {response.error?.message ?? 'Something wrong'}
        </Text>
      </PaperCard>
    );
  }
  if (status === 'cancel') {
    const again = <PaperButton icon={RotateCw} name="Upload again" press={() => void item.upload()} />;
    return (
      <PaperCard name={filename} button={again}>
        <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>Cancelled</Text>
      </PaperCard>
    );
  }
  return (
    <PaperCard
      name={filename}
      button={<PaperButton icon={X} name="Cancel upload" press={() => item.cancel()} />}
    >
      <PaperProgress percent={progress} />
    </PaperCard>
  );
}

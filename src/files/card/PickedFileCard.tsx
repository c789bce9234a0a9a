import X from 'lucide-react-native/icons/x';
import { useUser } from '@/core/contexts/user';
import type { PickedFile } from '@/core/files/pickedFile';
import { FileButton } from './FileButton';
import { FileCardFrame, type FileCardLook } from './FileCardFrame';

interface PickedFileCardProps {
  file: PickedFile;
  look: FileCardLook;
  drop?: () => void;
}

/** A file that was picked and is not on its way yet: a guest signs up first. */
export function PickedFileCard({ file, look, drop }: PickedFileCardProps) {
  const { user } = useUser();
  return (
    <FileCardFrame
      look={look}
      mark={user ? 'waiting' : 'missing'}
      name={file.filename}
      remove={drop}
      end={drop && <FileButton icon={X} name={`Remove ${file.filename}`} press={drop} />}
    >
      {null}
    </FileCardFrame>
  );
}

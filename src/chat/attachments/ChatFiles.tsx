import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FileUpload } from '@/core/files/FileUpload';
import { fileIdentity, type ListedFile } from '@/core/files/listedFile';
import { FileCard, type FileCardProps } from '@/files/card/FileCard';

/** The cards' minimum width, and the space beside them. */
const IN_MESSAGE = { least: 280, aside: 84 };
const WAITING = { least: 320, aside: 32 };

interface ChatFilesProps extends Pick<FileCardProps, 'localDelete' | 'localDeleteFunction'> {
  files: readonly ListedFile[];
  /** The files belong to the message that is being written. */
  isUploader?: boolean;
}

/** Files of a message, or of the next one, one below the other. */
export function ChatFiles({ files, isUploader = false, ...calls }: ChatFilesProps) {
  const window = useWindowDimensions();
  const { least, aside } = isUploader ? WAITING : IN_MESSAGE;
  return (
    <View style={[styles.column, { minWidth: Math.min(least, window.width - aside) }]}>
      {files.map((file) => (
        <FileCard
          key={fileIdentity(file)}
          file={file}
          type={sideOf(file)}
          is_chat
          newActions
          isUploader={isUploader}
          multiSelect={false}
          {...calls}
        />
      ))}
    </View>
  );
}

/** Whose file it is decides where it is downloaded from. */
function sideOf(file: ListedFile) {
  const isCustomers =
    file instanceof FileUpload
      ? file.target.stream === 'customer_files'
      : 'file_type' in file && file.file_type === 'CUSTOMER_FILE';
  return isCustomers ? 'customer' : 'executor';
}

const styles = StyleSheet.create({ column: { gap: 8 } });

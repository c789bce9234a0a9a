import { StyleSheet, View } from 'react-native';
import { fileSize } from '@/core/files/fileSize';
import type { OrderFile } from '@/core/records/file';
import { AppText } from '@/ui/text/AppText';
import type { FileKind } from '../local/fileRights';
import { FilesDocumentType } from './FilesDocumentType';
import { FilesState } from './FilesState';

interface FileFactsProps {
  file: OrderFile;
  type?: FileKind;
  is_chat?: boolean;
}

/** The state of a file's review, its type and its size. */
export function FileFacts({ file, type, is_chat }: FileFactsProps) {
  const isReviewed = type === 'pk' || type === 'application';
  return (
    <View style={styles.row}>
      {isReviewed && <FilesState state={file.state} />}
      {!is_chat && <FilesDocumentType name={file.document_type} />}
      {file.file_size > 0 && (
        <AppText size={12} tone="second">
          Size: {fileSize(file.file_size)}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
});

import { ScrollView, StyleSheet } from 'react-native';
import type { FileIdentity, ListedFile } from '@/core/files/listedFile';
import { useThemeStyles } from '@/ui/theme';
import { ChatFiles } from '../attachments/ChatFiles';

const ONE_FILE = 105;
const EACH_FILE = 88;
const MOST = 270;

interface AttachedFilesProps {
  files: readonly ListedFile[];
  deleteFileById: (identity: FileIdentity) => void;
  maxHeight?: number;
}

/** The files that go with the next message, above the composer. */
export function AttachedFiles({
  files,
  maxHeight = files.length === 1 ? ONE_FILE : Math.min(EACH_FILE * files.length, MOST),
  deleteFileById,
}: AttachedFilesProps) {
  const { baseStyles } = useThemeStyles();
  if (files.length === 0) return null;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={[styles.box, baseStyles.bgUI7, { maxHeight }]}
      contentContainerStyle={styles.content}
    >
      <ChatFiles files={files} isUploader localDelete localDeleteFunction={deleteFileById} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 0, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  content: { paddingHorizontal: 16, paddingTop: 10, paddingBottom: 4 },
});

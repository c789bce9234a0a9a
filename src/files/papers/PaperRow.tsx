import { StyleSheet, View } from 'react-native';
import type { OrderFile } from '@/core/records/file';
import { FileQueueObject } from '../FileQueueObject';
import { StoredPaper, type StoredPaperProps } from './StoredPaper';
import { UploadedPaper } from './UploadedPaper';

/** A file that the server has, or one that was picked in this visit. */
export type Paper = OrderFile | FileQueueObject;

const isUpload = (paper: Paper) => paper instanceof FileQueueObject;

export const paperKey = (paper: Paper) =>
  isUpload(paper) ? paper.file.front_id : String(paper.id);

interface PaperRowProps extends Omit<StoredPaperProps, 'file'> {
  paper: Paper;
  /** Takes an upload that came to nothing out of the list. */
  dismiss: (upload: FileQueueObject) => void;
}

/** One row of a list of files. */
export function PaperRow({ paper, dismiss, ...stored }: PaperRowProps) {
  return (
    <View style={styles.row}>
      {isUpload(paper) ? (
        <UploadedPaper {...stored} item={paper} dismiss={() => dismiss(paper)} />
      ) : (
        <StoredPaper {...stored} file={paper} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginTop: 8, marginHorizontal: 16 } });

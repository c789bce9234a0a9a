import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { handleError } from '@/core/failures/errorHandler';
import type { OrderFile } from '@/core/records/file';
import { showFailure } from '@/core/failures/showFailure';
import { SwipeableRow } from '@/ui/motion/SwipeableRow';
import { offer } from '@/ui/sheet/offer';
import { StateBadge } from '@/ui/StateBadge';
import { useThemeStyles } from '@/ui/theme';
import { fileSize } from '../fileSize';
import { PaperButton } from './PaperButton';
import { PaperCard } from './PaperCard';
import { PaperProgress } from './PaperProgress';
import { canDeletePaper, deletePaper, type ListedPaper, openPaper, sharePaper } from './papers';

/** What the review of a file has come to, by its number on the wire. */
const REVIEWS = ['updated', 'accepted', 'declined'];

/** Several papers that are chosen to do something with all of them. */
export interface PaperSelection {
  /** Their ids; nothing while none can be chosen. */
  chosen: readonly number[] | null;
  toggle: (file: OrderFile) => void;
}

export interface StoredPaperProps extends ListedPaper {
  fileDeleted: (file: OrderFile) => void;
  /** Without it papers are handled one by one only. */
  selection?: PaperSelection;
}

/** A file that the server has: it can be opened, shared and, until it is accepted, deleted. */
export function StoredPaper({ fileDeleted, selection, ...paper }: StoredPaperProps) {
  const { file } = paper;
  const { txtStyles } = useThemeStyles();
  const [percent, setPercent] = useState<number | null>(null);
  const [isLeaving, setLeaving] = useState(false);
  const review = REVIEWS[file.state ?? -1];
  const isSelecting = selection?.chosen != null;
  const canDelete = canDeletePaper(paper) && !isLeaving;

  const run = async (act: typeof openPaper) => {
    if (percent !== null) return;
    await act(paper, setPercent).catch(handleError);
    setPercent(null);
  };

  const remove = async () => {
    setLeaving(true);
    try {
      await deletePaper(paper);
      fileDeleted(file);
    } catch (failure) {
      await showFailure(failure);
      setLeaving(false);
    }
  };

  const choose = () => {
    offer([
      { text: 'Share file', choose: () => run(sharePaper) },
      ...(canDelete ? [{ text: 'Delete file', choose: remove }] : []),
      ...(selection ? [{ text: 'Select file', choose: () => selection.toggle(file) }] : []),
    ]);
  };

  return (
    <SwipeableRow
      isSwipeRight={canDelete && !isSelecting}
      deleteName={`Delete ${file.file_name}`}
      swipe={() => void remove()}
      rightExtraStyle={styles.swiped}
      rightExtraStyleBtn={styles.delete}
    >
      <PaperCard
        name={file.file_name}
        onPress={isSelecting ? () => selection.toggle(file) : () => void run(openPaper)}
        onLongPress={isSelecting ? undefined : choose}
        isChosen={selection?.chosen?.includes(file.id)}
        isLeaving={isLeaving}
        button={
          !isSelecting && (
            <PaperButton icon={Ellipsis} name={`More for ${file.file_name}`} press={choose} />
          )
        }
      >
        {percent === null ? (
          <View style={styles.row}>
            {review && <StateBadge state={review} />}
            <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>
              Size: {fileSize(file.file_size)}
            </Text>
          </View>
        ) : (
          <PaperProgress name={file.file_name} percent={percent} />
        )}
      </PaperCard>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  swiped: { paddingStart: 8 },
  delete: { width: 64, borderRadius: 12 },
});

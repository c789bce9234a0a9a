import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { handleError } from '@/core/errorHandler';
import type { OrderFile } from '@/core/records/file';
import { translate } from '@/core/texts';
import { fileSize } from '@/files/fileSize';
import { SwipeableRow } from '@/ui/motion/SwipeableRow';
import { actionSheet } from '@/ui/sheet/actionSheet';
import { useThemeStyles } from '@/ui/theme';
import { showFailure } from '../../showFailure';
import { StateBadge } from '../StateBadge';
import { PaperButton } from './PaperButton';
import { PaperCard } from './PaperCard';
import { PaperProgress } from './PaperProgress';
import { deletePaper, openPaper, sharePaper } from './papers';

/** What the review of a file has come to, by its number on the wire. */
const REVIEWS = ['updated', 'accepted', 'declined'];

interface StoredPaperProps {
  file: OrderFile;
  fileDeleted: (file: OrderFile) => void;
}

/** A file that the server has: it can be opened, shared and, until it is accepted, deleted. */
export function StoredPaper({ file, fileDeleted }: StoredPaperProps) {
  const { txtStyles } = useThemeStyles();
  const [percent, setPercent] = useState<number | null>(null);
  const [isLeaving, setLeaving] = useState(false);
  const review = REVIEWS[file.state ?? -1];
  const canDelete = file.actions?.can_delete === true && !isLeaving;

  const run = async (act: typeof openPaper) => {
    if (percent !== null) return;
    await act(file, setPercent).catch(handleError);
    setPercent(null);
  };

  const remove = async () => {
    setLeaving(true);
    try {
      await deletePaper(file);
      fileDeleted(file);
    } catch (failure) {
      await showFailure(failure);
      setLeaving(false);
    }
  };

  const choose = () => {
    const share = 'Share file';
    const options = [share, ...(canDelete ? ['Delete file'] : []), translate('CANCEL')];
    actionSheet(options, (index) => {
      if (index === 0) void run(sharePaper);
      if (index === 1 && canDelete) void remove();
    });
  };

  return (
    <SwipeableRow
      isSwipeRight={canDelete}
      deleteName={`Delete ${file.file_name}`}
      swipe={() => void remove()}
      rightExtraStyle={styles.swiped}
      rightExtraStyleBtn={styles.delete}
    >
      <PaperCard
        name={file.file_name}
        onPress={() => void run(openPaper)}
        onLongPress={choose}
        isLeaving={isLeaving}
        button={<PaperButton icon={Ellipsis} name={`More for ${file.file_name}`} press={choose} />}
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

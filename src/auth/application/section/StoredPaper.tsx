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
import { PaperButton } from './PaperButton';
import { PaperCard } from './PaperCard';
import { PaperProgress } from './PaperProgress';
import { deletePaper, openPaper, sharePaper } from './papers';

interface StoredPaperProps {
  file: OrderFile;
  fileDeleted: () => void;
}

/** A file that the server has: it can be opened, shared and, until it is accepted, deleted. */
export function StoredPaper({ file, fileDeleted }: StoredPaperProps) {
  const { txtStyles, colors } = useThemeStyles();
  const [percent, setPercent] = useState<number | null>(null);
  const reviews = [
    { name: 'Updated', color: colors.warning },
    { name: 'Accepted', color: colors.success },
    { name: 'Declined', color: colors.danger },
  ];
  const review = reviews[file.state ?? -1];
  const canDelete = file.actions?.can_delete === true;

  const run = async (act: typeof openPaper) => {
    if (percent !== null) return;
    await act(file, setPercent).catch(handleError);
    setPercent(null);
  };
  const remove = () => deletePaper(file).then(fileDeleted, handleError);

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
      swipe={() => void remove()}
      rightExtraStyle={styles.swiped}
      rightExtraStyleBtn={styles.delete}
    >
      <PaperCard
        name={file.file_name}
        onPress={() => void run(openPaper)}
        onLongPress={choose}
        button={<PaperButton icon={Ellipsis} name={`More for ${file.file_name}`} press={choose} />}
      >
        {percent === null ? (
          <View style={styles.row}>
            {review && (
              <Text style={[txtStyles.fs12SemiBold, { color: review.color }]}>{review.name}</Text>
            )}
            <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>
              Size: {fileSize(file.file_size)}
            </Text>
          </View>
        ) : (
          <PaperProgress percent={percent} />
        )}
      </PaperCard>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  swiped: { paddingStart: 8 },
  delete: { width: 64, borderRadius: 12 },
});

import Share2 from 'lucide-react-native/icons/share-2';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { PaperButton } from './PaperButton';

interface FilesBottomBoardProps {
  canDelete: boolean;
  isBusy: boolean;
  filesDelete: () => void;
  filesShare: () => void;
}

/** What may be done with all chosen files, at the foot of their list. */
export function FilesBottomBoard({
  canDelete,
  isBusy,
  filesDelete,
  filesShare,
}: FilesBottomBoardProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View style={[styles.board, baseStyles.bgUI8, baseStyles.borderTopUI6]}>
      {isBusy ? (
        <ActivityIndicator
          accessibilityLabel="Working on the files"
          color={colors.primary}
          style={styles.busy}
        />
      ) : (
        <>
          {canDelete && (
            <PaperButton icon={Trash2} name="Delete chosen files" press={filesDelete} />
          )}
          <View style={styles.space} />
          <PaperButton icon={Share2} name="Share chosen files" press={filesShare} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  board: { flexDirection: 'row', paddingVertical: 8, paddingHorizontal: 16 },
  space: { flex: 1 },
  busy: { flex: 1, height: 44 },
});

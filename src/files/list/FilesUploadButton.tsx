import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Button } from '@/ui/button/Button';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

const NO_INFO_HINT =
  'Improve issue resolution accuracy and speed by uploading a file. Max: 10 files';
const LIMIT =
  'Maximum file upload size is 150 MB. Also you can use Dropbox or Sendspace and add link in instructions.';

interface FilesUploadButtonProps {
  /** When it returns a promise, the button shows a spinner until that settles. */
  openFiles: () => unknown;
  orderFormStep?: boolean;
  newForm?: boolean;
  /** Shows how many files are allowed, not how large they may be. */
  noInfo?: boolean;
  /** The button itself stands at the foot of the list. */
  isDetails?: boolean;
}

/** Opens the choice of files above a list of them. */
export function FilesUploadButton({
  openFiles,
  orderFormStep,
  newForm,
  noInfo,
  isDetails,
}: FilesUploadButtonProps) {
  const { colors } = useThemeStyles();
  return (
    <View style={styles.block}>
      {noInfo && (
        <AppText size={12} tone="second">
          {NO_INFO_HINT}
        </AppText>
      )}
      {!isDetails && (
        <Button
          size={48}
          icon="upload"
          color={newForm ? 'neutral9' : 'neutral7'}
          txt={translate(orderFormStep ? 'FILES_LIST.ATTACH_FILES' : 'FILES_LIST.UPLOAD_FILE')}
          pressed={openFiles}
        />
      )}
      {!noInfo && (
        <View style={styles.info}>
          <Info size={14} color={colors.warning} style={styles.icon} />
          <AppText size={12} tone="second" style={styles.note}>
            {LIMIT}
          </AppText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  info: { flexDirection: 'row', gap: 8 },
  // Lines up with the larger icon of a note above.
  icon: { marginTop: 3, marginHorizontal: 1 },
  note: { flex: 1 },
});

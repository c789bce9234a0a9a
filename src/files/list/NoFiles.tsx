import { Text, View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';

/** Stands where there are no files; a customer may wait for those of the writer. */
export function NoFiles({ awaitsWriter }: { awaitsWriter: boolean }) {
  const { baseStyles, txtStyles } = useThemeStyles();
  const { isCustomer } = useUser();
  return (
    <View style={baseStyles.noFilesContainer}>
      <Text style={[txtStyles.fs14Regular, txtStyles.txtUI2, txtStyles.txtCenter]}>
        {translate(isCustomer && awaitsWriter ? 'FILES_LIST.UPLOAD_DRAFTS_C' : 'NO_FILES')}
      </Text>
    </View>
  );
}

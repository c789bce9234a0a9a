import { View } from 'react-native';
import { useUser } from '@/core/contexts/user';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Says that there are no files, or tells a customer that the writer will upload some. */
export function NoFiles({ awaitsWriter }: { awaitsWriter: boolean }) {
  const { baseStyles } = useThemeStyles();
  const { isCustomer } = useUser();
  return (
    <View style={baseStyles.noFilesContainer}>
      <AppText tone="second" center>
        {translate(isCustomer && awaitsWriter ? 'FILES_LIST.UPLOAD_DRAFTS_C' : 'NO_FILES')}
      </AppText>
    </View>
  );
}

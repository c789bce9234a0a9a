import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { StateBadge } from '@/ui/StateBadge';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

/** Heads the requirements of a section; before the section is known there is no state to show. */
export function UploadHeading({ status }: { status?: string }) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.row, baseStyles.bgUI8, baseStyles.brUI6]}>
      <AppText heading weight="semibold">
        {translate('APPLICATION.UPLOAD_FILES')}
      </AppText>
      {status && <StateBadge state={status} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 46,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});

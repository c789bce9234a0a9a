import { StyleSheet } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { PlusCircleIcon } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';

/** Opens the choice of files above a list of them. */
export function UploadButton({ upload }: { upload: () => void }) {
  const { baseStyles, dark } = useThemeStyles();
  return (
    <PressableScale handlePress={upload} style={[styles.button, baseStyles.brUI5]}>
      <PlusCircleIcon size={16} color={dark ? themeColors.white : themeColors.black} />
      <AppText size={16} tone="strong">
        {translate('FILES_LIST.UPLOAD_FILES')}
      </AppText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 48,
    marginTop: 16,
    marginHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
  },
});

import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { InfoCircleIconSmall } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface BackToApplicationProps {
  /** The step that the screen belongs to. */
  title: string;
  /** Needs no space above and below. */
  isTight?: boolean;
}

/** Heads a screen that an applicant opened as a step of the application, and leads back to it. */
export function BackToApplication({ title, isTight = false }: BackToApplicationProps) {
  const navigation = useNavigation();
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View style={[styles.strip, baseStyles.bgUI7, baseStyles.brUI6, !isTight && styles.margins]}>
      <InfoCircleIconSmall color={colors.primary} />
      <AppText size={12} weight="semibold" lines={2} style={styles.title}>
        {title}
      </AppText>
      <PressableScale handlePress={navigation.goBack} hitSlop={8} style={baseStyles.viewAppBut}>
        <AppText size={12}>{translate('APPLICATION.VIEW_APPLICATION')}</AppText>
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  margins: { marginVertical: 12 },
  title: { flex: 1 },
});

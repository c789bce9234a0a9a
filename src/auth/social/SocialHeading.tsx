import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface SocialHeadingProps {
  isInSheet: boolean;
  /** Without buttons below, a plain line is left. */
  hasButtons: boolean;
}

/** The heading of a sheet, or a line that sets the buttons apart from what stands above them. */
export function SocialHeading({ isInSheet, hasButtons }: SocialHeadingProps) {
  const { baseStyles } = useThemeStyles();
  if (isInSheet) {
    return (
      <AppText heading size={16} weight="semibold" center>
        Continue with
      </AppText>
    );
  }
  const line = <View style={[styles.line, baseStyles.dividerColor]} />;
  return (
    <View style={styles.divider}>
      {line}
      {hasButtons && (
        <AppText size={12} tone="second">
          {translate('AUTH.OR_CONTINUE')}
        </AppText>
      )}
      {hasButtons && line}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1 },
});

import { StyleSheet, Text, View } from 'react-native';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';

interface SocialHeadingProps {
  isInSheet: boolean;
  /** Without buttons below, a plain line is left. */
  hasButtons: boolean;
}

/** The heading of a sheet, or a line that sets the buttons apart from what stands above them. */
export function SocialHeading({ isInSheet, hasButtons }: SocialHeadingProps) {
  const { baseStyles, txtStyles } = useThemeStyles();
  if (isInSheet) {
    return (
      <Text
        accessibilityRole="header"
        style={[txtStyles.fs16SemiBold, txtStyles.txtUI1, txtStyles.txtCenter]}
      >
        Continue with
      </Text>
    );
  }
  const line = <View style={[styles.line, baseStyles.dividerColor]} />;
  return (
    <View style={styles.divider}>
      {line}
      {hasButtons && (
        <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>
          {translate('AUTH.OR_CONTINUE')}
        </Text>
      )}
      {hasButtons && line}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1 },
});

import { StyleSheet, Text, View } from 'react-native';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';

/** Stands above the buttons in a sheet. */
export function SheetHeading() {
  const { txtStyles } = useThemeStyles();
  return (
    <Text
      accessibilityRole="header"
      style={[txtStyles.fs16SemiBold, txtStyles.txtUI1, txtStyles.txtCenter]}
    >
      Continue with
    </Text>
  );
}

/** Sets the buttons apart from what stands above them; a plain line when there are none. */
export function Divider({ hasButtons }: { hasButtons: boolean }) {
  const { baseStyles, txtStyles } = useThemeStyles();
  return (
    <View style={styles.divider}>
      <View style={[styles.line, baseStyles.dividerColor]} />
      {hasButtons && (
        <>
          <Text style={[txtStyles.fs12Regular, txtStyles.txtUI2]}>
            {translate('AUTH.OR_CONTINUE')}
          </Text>
          <View style={[styles.line, baseStyles.dividerColor]} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1 },
});

import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppSwitch } from '@/ui/AppSwitch';
import { Button } from '@/ui/button/Button';
import { Fade } from '@/ui/Fade';
import { useSheetAround } from '@/ui/sheet/sheetContext';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';

const LABEL = 'Save as default';

interface ApplyFooterProps {
  pressed: () => void;
  /** Whether the list shall start with this filter from now on; without it there is no switch. */
  saveDefault?: boolean;
  setSaveDefault?: (on: boolean) => void;
  /** The filter has been handed over and the sheet is about to close. */
  applying?: boolean;
}

/** The foot of a filter sheet, which stays in sight below a long list. */
export function ApplyFooter({
  pressed,
  saveDefault = false,
  setSaveDefault,
  applying = false,
}: ApplyFooterProps) {
  const { colors } = useThemeStyles();
  const { bottom } = useSafeAreaInsets();
  // Sheets that fit their content leave room for the phone's lower edge themselves.
  const roomBelow = useSheetAround()?.isFixed ? Math.max(bottom, 16) : 8;
  return (
    <View style={[styles.footer, { marginBottom: roomBelow }]}>
      <Fade into="ui7" />
      {applying ? (
        <ActivityIndicator
          style={styles.fill}
          color={colors.primary}
          accessibilityLabel="Applying"
        />
      ) : (
        <>
          {setSaveDefault && (
            <View style={styles.saving}>
              <AppSwitch
                accessibilityLabel={LABEL}
                value={saveDefault}
                onValueChange={setSaveDefault}
                trackColor={{ false: themeColors.lightUI4, true: themeColors.btnPrimaryDark }}
                thumb={themeColors.primary}
                style={styles.switch}
              />
              <AppText
                aria-hidden
                onPress={() => setSaveDefault(!saveDefault)}
                style={styles.label}
              >
                {LABEL}
              </AppText>
            </View>
          )}
          <Button size={48} color="blue" txt="Apply" pressed={pressed} extraStyles={styles.fill} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 56,
    marginTop: 'auto',
    paddingTop: 8,
    paddingHorizontal: 16,
  },
  saving: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  switch: { height: 30, marginHorizontal: -10, transform: [{ scale: 0.6 }] },
  label: { flexShrink: 1 },
  fill: { flex: 1, width: 'auto' },
});

import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Switch, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/core/isIOS';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';

interface TabWithSwitchProps {
  /** Stands before the text. */
  tabIcon?: ReactNode;
  leftSideText: string;
  /** Names the switch to those who do not see where it stands. */
  switchName?: string;
  switchValue: boolean;
  onValueChangeSwitch: (isOn: boolean) => void;
  disableSwitch?: boolean;
  style?: StyleProp<ViewStyle>;
}

// A browser's switch has a colour of its own for the thumb that is on.
const THUMB = isIOS ? {} : { thumbColor: themeColors.white, activeThumbColor: themeColors.white };

/** A settings row with a switch. */
export function TabWithSwitch({
  tabIcon,
  leftSideText,
  switchName = leftSideText,
  switchValue,
  onValueChangeSwitch,
  disableSwitch = false,
  style,
}: TabWithSwitchProps) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View style={[styles.row, baseStyles.bgUI7, baseStyles.brUI6, style]}>
      {tabIcon}
      <AppText size={16} style={styles.text}>
        {leftSideText}
      </AppText>
      <Switch
        accessibilityLabel={switchName}
        value={switchValue}
        onValueChange={onValueChangeSwitch}
        disabled={disableSwitch}
        style={disableSwitch && styles.disabled}
        trackColor={{ false: colors.ui4, true: colors.primary }}
        {...THUMB}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: 1,
  },
  text: { flex: 1 },
  disabled: { opacity: 0.5 },
});

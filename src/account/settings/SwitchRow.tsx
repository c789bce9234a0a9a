import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppSwitch } from '@/ui/AppSwitch';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface SwitchRowProps {
  /** Stands before the text. */
  tabIcon?: ReactNode;
  leftSideText: string;
  /** Names the switch to those who do not see where it stands. */
  switchName?: string;
  switchValue: boolean;
  onValueChangeSwitch: (isOn: boolean) => void;
  disableSwitch?: boolean;
}

/** A settings row with a switch. */
export function SwitchRow({
  tabIcon,
  leftSideText,
  switchName = leftSideText,
  switchValue,
  onValueChangeSwitch,
  disableSwitch = false,
}: SwitchRowProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <View style={[styles.row, baseStyles.bgUI7, baseStyles.brUI6]}>
      {tabIcon}
      <AppText size={16} style={styles.text}>
        {leftSideText}
      </AppText>
      <AppSwitch
        accessibilityLabel={switchName}
        value={switchValue}
        onValueChange={onValueChangeSwitch}
        disabled={disableSwitch}
        style={disableSwitch && styles.disabled}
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

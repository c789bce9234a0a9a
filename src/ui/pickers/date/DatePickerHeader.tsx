import { StyleSheet, Text, View } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { SquareButton } from '@/ui/button/SquareButton';
import { SvgComponent, svgList } from '@/ui/icons';
import { useThemeStyles } from '@/ui/theme';

interface DatePickerHeaderProps {
  title: string;
  btnTxt?: string;
  isFilter: boolean;
  /** Every button of the header closes without applying. */
  close: () => void;
}

export function DatePickerHeader({ title, btnTxt, isFilter, close }: DatePickerHeaderProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const heading = (
    <Text
      accessibilityRole="header"

      numberOfLines={1}
      style={[txtStyles.fs20SemiBold, txtStyles.txtUI1, styles.title, !isFilter && styles.centred]}
    >
      {title}:
    </Text>
  );

  if (isFilter) {
    return (
      <View style={styles.header}>
        <SquareButton
          icon={svgList.left}
          label="Go back"
          pressed={close}
          style={baseStyles.bgUI9}
        />
        {heading}
      </View>
    );
  }
  if (btnTxt) {
    return (
      <View style={[styles.header, styles.atEnd]}>
        <PressableScale hitSlop={12} handlePress={close}>
          <Text style={[txtStyles.fs16SemiBold, txtStyles.txtPrimary]}>{btnTxt}</Text>
        </PressableScale>
      </View>
    );
  }
  return (
    <View style={styles.header}>
      <View style={styles.side} />
      {heading}
      <PressableScale
        accessibilityLabel="Close"
        hitSlop={12}
        handlePress={close}
        style={[styles.side, styles.close, baseStyles.bgUI9]}
      >
        <SvgComponent url={svgList.closeGrave} size={10} color={colors.ui1} />
      </PressableScale>
    </View>
  );
}

const SIDE = 24;

const styles = StyleSheet.create({
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  atEnd: { justifyContent: 'flex-end' },
  title: { flex: 1 },
  centred: { textAlign: 'center' },
  side: { width: SIDE, height: SIDE },
  close: { borderRadius: SIDE / 2, alignItems: 'center', justifyContent: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { PressableScale } from '@/ui/button/PressableScale';
import { SquareButton } from '@/ui/button/SquareButton';
import { SvgIcon, svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface DatePickerHeaderProps {
  title: string;
  btnTxt?: string;
  isFilter: boolean;
  /** Every button of the header closes without applying. */
  close: () => void;
}

export function DatePickerHeader({ title, btnTxt, isFilter, close }: DatePickerHeaderProps) {
  const { baseStyles, colors } = useThemeStyles();
  const heading = (
    <AppText
      heading
      size={20}
      weight="semibold"
      style={[styles.title, !isFilter && styles.centred]}
    >
      {title}:
    </AppText>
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
          <AppText size={16} weight="semibold" tone="primary">
            {btnTxt}
          </AppText>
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
        <SvgIcon url={svgList.closeGrave} size={10} color={colors.ui1} />
      </PressableScale>
    </View>
  );
}

const SIDE = 24;

const styles = StyleSheet.create({
  header: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  atEnd: { justifyContent: 'flex-end' },
  title: { flex: 1 },
  centred: { textAlign: 'center' },
  side: { width: SIDE, height: SIDE },
  close: { borderRadius: SIDE / 2, alignItems: 'center', justifyContent: 'center' },
});

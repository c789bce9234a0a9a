import { StyleSheet, View } from 'react-native';
import { ChangeSizeButton } from '@/order_form/size/ChangeSizeButton';
import { PlusIcon } from '@/order_form/size/PlusIcon';
import { SvgComponent, svgList } from '@/ui/icons';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { useHeldSteps } from './useHeldSteps';

interface SizeStepperProps {
  label: string;
  value: string;
  /** It is the size of the order. */
  isUnchanged: boolean;
  step: (by: 1 | -1, repeats: number) => void;
}

/** A size that only its buttons change. */
export function SizeStepper({ label, value, isUnchanged, step }: SizeStepperProps) {
  const { baseStyles, colors } = useThemeStyles();
  const held = useHeldSteps(step);
  return (
    <View style={styles.row}>
      <AppText style={styles.label}>{label && `${label}:`}</AppText>
      <ChangeSizeButton
        label={`Less: ${label}`}
        disable={isUnchanged}
        renderIcon={() => <SvgComponent url={svgList.minusIcon} color={colors.ui1} />}
        {...held(-1)}
      />
      <View
        accessible
        accessibilityLabel={`${value} ${label}`}
        accessibilityLiveRegion="polite"
        style={[styles.value, baseStyles.bgUI8, baseStyles.brUI5]}
      >
        <AppText size={16} weight="semibold" center lines={1}>
          {value}
        </AppText>
      </View>
      <ChangeSizeButton
        plus
        check={isUnchanged}
        label={`More: ${label}`}
        renderIcon={() => <PlusIcon color={isUnchanged ? colors.btnText : colors.ui1} />}
        {...held(1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
  value: { minWidth: 88, height: 40, justifyContent: 'center', borderWidth: 1, borderRadius: 8 },
});

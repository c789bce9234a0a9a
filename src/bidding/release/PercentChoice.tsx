import type { LucideIcon } from 'lucide-react-native';
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { Pressable } from '@/ui/button/Pressable';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { PercentSlider } from './PercentSlider';

interface PercentChoiceProps {
  percent: number;
  min: number;
  minusValue: () => void;
  addValue: () => void;
  changeValue: (value: number) => void;
}

/** Chooses how much of the contract the writer gets in all. */
export function PercentChoice({ percent, min, ...change }: PercentChoiceProps) {
  const { baseStyles, colors } = useThemeStyles();
  const name = translate('RELEASE_PAYMENT.RELEASE_FUNDS_ESCROW');
  return (
    <>
      <AppText size={16} center>
        {name}:
      </AppText>
      <View style={styles.stepper}>
        <Step icon={Minus} name="One percent less" press={change.minusValue} />
        <View aria-live="polite" style={[styles.percent, baseStyles.bgUI7]}>
          <AppText size={20} weight="semibold">
            {percent}%
          </AppText>
        </View>
        <Step icon={Plus} name="One percent more" press={change.addValue} />
      </View>
      <View style={styles.slider}>
        <PercentSlider name={name} value={percent} min={min} changeValue={change.changeValue} />
        <View style={styles.ends}>
          <AppText size={12} tone="second">
            0%
          </AppText>
          <AppText size={12} tone="second">
            100%
          </AppText>
        </View>
      </View>
      <View style={styles.legend}>
        <Entry color={colors.success} text={translate('RELEASE_PAYMENT.RELEASE_PAID')} />
        <Entry color={colors.warning} text={translate('RELEASE_PAYMENT.RELEASED')} />
      </View>
    </>
  );
}

function Step({ icon: Icon, name, press }: { icon: LucideIcon; name: string; press: () => void }) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      repeats
      onPress={press}
      style={({ pressed }) => [baseStyles.changeValueContainer, pressed && styles.pressed]}
    >
      <Icon size={20} color={colors.ui1} />
    </Pressable>
  );
}

function Entry({ color, text }: { color: string; text: string }) {
  return (
    <View style={styles.entry}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <AppText size={12} tone="second">
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  percent: {
    width: 112,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  pressed: { opacity: 0.6 },
  slider: { gap: 4 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  legend: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

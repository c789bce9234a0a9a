import { StyleSheet, View } from 'react-native';
import type { RefObject } from 'react';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgComponent, svgList } from '@/ui/icons';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { StepEditorInputs } from '../model/stepInputs';
import { FormTabCard } from '../steps/FormTabCard';
import { stepSummary } from './stepSummary';

export interface StepCardInputs extends StepEditorInputs {
  /** Opens the step. */
  pressCard: (index: number) => void;
  /** The sheet in which a promo code is chosen. */
  pressPromo: RefObject<SheetHandle | null>;
}

/** A step of the order form: its editor while it is open, else what it holds. */
export function RowTabCard({ pressCard, pressPromo, ...editor }: StepCardInputs) {
  const { baseStyles, colors } = useThemeStyles();
  const { data, index, assignmentTypeCheck } = editor;
  if (data.displayUnComplete) return <FormTabCard {...editor} />;

  const { beside, below } = stepSummary(data, assignmentTypeCheck?.quantity_type_key);
  const press = () =>
    data.flag === 'promocode' ? pressPromo.current?.present() : pressCard(index);
  return (
    <PressableScale
      scale={0.98}
      accessibilityHint="Changes it"
      handlePress={press}
      style={[styles.card, baseStyles.bgUI7]}
    >
      <View style={styles.row}>
        <AppText size={12} tone="second" style={styles.title}>
          {data.title}
        </AppText>
        {beside && (
          <AppText weight="semibold" lines={1}>
            {beside}
          </AppText>
        )}
        <SvgComponent url={svgList.edit} size={16} color={colors.ui2} />
      </View>
      {below && (
        <AppText weight="semibold" lines={2}>
          {below}
        </AppText>
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 14, paddingHorizontal: 16, borderRadius: 12, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});

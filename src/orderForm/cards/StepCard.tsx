import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { refusalOf } from '@/core/orders/draft/refusedFields';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgIcon, svgList } from '@/ui/icons';
import { FieldError } from '@/ui/input/FieldError';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import type { OrderFormStep } from '../model/orderFormStep';
import { useOrderForm } from '../model/useOrderForm';
import { StepEditor } from '../steps/StepEditor';
import { stepSummary } from './stepSummary';

export interface StepCardProps {
  step: OrderFormStep;
  /** Opens the step. */
  pressCard: () => void;
  /** The sheet in which a promo code is chosen. */
  pressPromo: RefObject<SheetHandle | null>;
}

/** A step of the order form: its editor while it is open, else what it holds. */
export function StepCard({ step, pressCard, pressPromo }: StepCardProps) {
  const { baseStyles, colors } = useThemeStyles();
  const { model, fields, refused, directoryInfo, assignmentTypeCheck } = useOrderForm();
  const refusal = refusalOf(step.flag, refused);
  if (step.isOpen) return <StepEditor step={step} refusal={refusal} />;

  const { beside, below } = stepSummary(step.flag, fields, {
    directoryInfo,
    vasList: model.vasList,
    unit: assignmentTypeCheck?.quantity_type_key,
  });
  const press = () => (step.flag === 'promocode' ? pressPromo.current?.present() : pressCard());
  return (
    <PressableScale
      scale={0.98}
      accessibilityHint="Changes it"
      handlePress={press}
      style={[styles.card, baseStyles.bgUI7, refusal && { borderColor: colors.danger }]}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <AppText size={12} tone="second" style={styles.title}>
            {step.title}
          </AppText>
          {beside && (
            <AppText weight="semibold" lines={2}>
              {beside}
            </AppText>
          )}
        </View>
        <SvgIcon url={svgList.edit} size={16} color={colors.ui2} />
      </View>
      {below && (
        <AppText weight="semibold" lines={2}>
          {below}
        </AppText>
      )}
      {refusal && <FieldError formInput text={refusal} />}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingVertical: 13,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 12,
    gap: 4,
  },
  // Keeps the height when there is no summary.
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 22 },
  // Large letters put the summary below the title.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  title: { flexGrow: 1 },
});

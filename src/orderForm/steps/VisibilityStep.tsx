import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { AppText } from '@/ui/text/AppText';
import { BulletPoint } from '@/ui/text/BulletPoint';
import type { OrderFormStep } from '../model/orderFormStep';
import { useOrderForm } from '../model/useOrderForm';
import { SaveStepButton } from './SaveStepButton';
import { sendStepEvent } from './stepTracking';

const MEANINGS = [
  [
    'All of our writers can view and bid on your order.',
    'For new users.',
    'Receive bids automatically.',
    'Fastest way to order.',
  ],
  [
    'Only invited writers can review your order.',
    'For experienced users.',
    'Invite writers to receive bids.',
    'Work with your favorite writers.',
  ],
] as const;

export function VisibilityStep({ step }: { step: OrderFormStep }) {
  const { model, fields, order } = useOrderForm();
  const [choice, setChoice] = useState<0 | 1>(() =>
    (fields.is_private ?? order?.is_private) ? 1 : 0,
  );
  const [meaning, ...points] = MEANINGS[choice];
  const values = () => ({ is_private: choice });
  const save = () => {
    const click_text = choice ? 'Private order' : 'Open order';
    sendStepEvent('of_visibility', step, { click_text, order });
    model.saveStep('is_private', values());
  };
  return (
    <>
      <SegmentedControl
        values={[translate('DRAFT_ORDER.OPEN_ORDER'), translate('DRAFT_ORDER.PRIVATE_ORDER')]}
        selected={choice}
        select={(index) => setChoice(index === 0 ? 0 : 1)}
      />
      <View style={styles.texts}>
        <AppText style={styles.meaning}>{meaning}</AppText>
        {points.map((point) => (
          <BulletPoint key={point} tone="second">
            {point}
          </BulletPoint>
        ))}
      </View>
      <SaveStepButton values={values} pressSave={save} />
    </>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 4 },
  meaning: { marginBottom: 4 },
});

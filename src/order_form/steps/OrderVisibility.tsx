import { useState } from 'react';
import { View } from 'react-native';
import { translate } from '@/core/texts';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { AppText } from '@/ui/text/AppText';
import type { OrderFormStep } from '../model/orderFormStep';
import type { FormOrder } from '../model/stepInputs';
import { SaveBtn } from './SaveBtn';

const MEANINGS = [
  [
    'All of our writers can view and bid on your order.',
    ' • For new users.',
    ' • Receive bids automatically.',
    ' • Fastest way to order.',
  ],
  [
    'Only invited writers can review your order.',
    ' • For experienced users.',
    ' • Invite writers to receive bids.',
    ' • Work with your favorite writers.',
  ],
] as const;

interface OrderVisibilityProps {
  data: OrderFormStep;
  order?: FormOrder;
  /** 1 for a private order. */
  pressSave: (choice: 0 | 1) => void;
}

/** Who may see the order. */
export function OrderVisibility({ data, order, pressSave }: OrderVisibilityProps) {
  const [choice, setChoice] = useState<0 | 1>(() =>
    (data.is_private?.value ?? order?.is_private) ? 1 : 0,
  );
  const [meaning, ...points] = MEANINGS[choice];
  return (
    <>
      <SegmentedControl
        values={[translate('DRAFT_ORDER.OPEN_ORDER'), translate('DRAFT_ORDER.PRIVATE_ORDER')]}
        selected={choice}
        select={(index) => setChoice(index === 0 ? 0 : 1)}
      />
      <View style={{ gap: 4 }}>
        <AppText style={{ marginBottom: 4 }}>{meaning}</AppText>
        {points.map((point) => (
          <AppText key={point} tone="second">
            {point}
          </AppText>
        ))}
      </View>
      <SaveBtn pressSave={() => pressSave(choice)} />
    </>
  );
}

import type { RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { keyboardDismissMode } from '@/platform/textInput';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { formColumn } from '@/ui/theme';
import { useStream } from '@/core/live/useStream';
import { AnimatedRowTabCard } from '../cards/AnimatedRowTabCard';
import type { OrderFormModel } from '../model/OrderFormModel';
import { openStepOf, progressOf } from '../model/stepFlow';
import type { OrderFormParams } from '@/core/orders/orderFormParams';
import { AnimatedBanner } from './AnimatedBanner';
import { useFormScroll } from './useFormScroll';

interface StepCardsProps extends Pick<OrderFormParams, 'bannerInfo' | 'draftDefault' | 'vasList'> {
  model: OrderFormModel;
  pressPromo: RefObject<SheetHandle | null>;
}

const BANNERS: Partial<Record<string, string>> = {
  product: 'first_banner',
  service: 'second_banner',
};

/** The steps that the customer has come to, one below the other. */
export function StepCards({ model, pressPromo, ...params }: StepCardsProps) {
  const { formStep, directoryInfo, assignmentTypeCheck } = useStream(model.state);
  const order = useStream(model.sync.order);
  const { list, setCardPositions, followContent, showCard } = useFormScroll();
  const { limit } = progressOf(formStep);
  const open = openStepOf(formStep);
  const shown = formStep.slice(0, limit + 1);
  const banner = order ? undefined : params.bannerInfo[BANNERS[open?.flag ?? ''] ?? ''];

  return (
    <ScrollView
      ref={list}
      keyboardDismissMode={keyboardDismissMode}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[formColumn, styles.content]}
      onContentSizeChange={() => followContent(!open || open === shown.at(-1))}
    >
      {shown.map((step, index) => (
        <AnimatedRowTabCard
          key={step.flag}
          data={step}
          index={index}
          formStep={formStep}
          order={order}
          defaultOrderData={params.draftDefault}
          budgetAvailable={Boolean(model.settings?.available_private_order)}
          assignmentTypeCheck={assignmentTypeCheck}
          assignmentType={formStep[0]?.product?.value}
          directoryInfo={directoryInfo}
          setDirectoryInfo={model.setDirectoryInfo}
          vasList={params.vasList}
          setValue={model.setValue}
          pressPromo={pressPromo}
          setCardPositions={setCardPositions}
          pressCard={(pressed) => {
            model.pressCard(pressed);
            showCard(pressed);
          }}
        />
      ))}
      {banner && <AnimatedBanner currentBanner={banner} />}
      <View style={styles.end} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Cards that have not risen yet lie below the list and must not lengthen it.
  content: { paddingTop: 16, paddingHorizontal: 16, gap: 8, overflow: 'hidden' },
  end: { height: 16 },
});

import { type RefObject, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { OrderFormParams } from '@/core/orders/draft/orderFormParams';
import { keyboardDismissMode } from '@/platform/touch/textInput';
import type { SheetHandle } from '@/ui/sheet/AppBottomSheet';
import { formColumn } from '@/ui/theme';
import { makeSeenCards } from '../cards/seenCards';
import { SlidingStepCard } from '../cards/SlidingStepCard';
import { openStepOf, progressOf } from '../model/stepFlow';
import { useOrderForm } from '../model/useOrderForm';
import { AnimatedBanner } from './AnimatedBanner';
import { useFormScroll } from './useFormScroll';

interface StepCardsProps extends Pick<OrderFormParams, 'bannerInfo'> {
  pressPromo: RefObject<SheetHandle | null>;
}

const BANNERS: Partial<Record<string, string>> = {
  product: 'first_banner',
  service: 'second_banner',
};

/** The steps that the customer has come to, one below the other. */
export function StepCards({ pressPromo, bannerInfo }: StepCardsProps) {
  const { model, steps, order } = useOrderForm();
  const { list, measure, placeCard, followContent, showCard } = useFormScroll();
  const { limit } = progressOf(steps);
  const [seen] = useState(() => makeSeenCards(limit));
  const open = openStepOf(steps);
  const shown = steps.slice(0, limit + 1);
  const banner = order ? undefined : bannerInfo[BANNERS[open?.flag ?? ''] ?? ''];

  return (
    <ScrollView
      ref={list}
      keyboardDismissMode={keyboardDismissMode}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[formColumn, styles.content]}
      onLayout={(event) => measure(event, open ? steps.indexOf(open) : -1)}
      onContentSizeChange={(_width, height) =>
        followContent(height, !open || open === shown.at(-1) ? shown.length - 1 : undefined)
      }
    >
      {shown.map((step, index) => (
        <SlidingStepCard
          key={step.flag}
          step={step}
          index={index}
          seen={seen}
          pressPromo={pressPromo}
          placed={(y) => placeCard(index, y)}
          pressCard={() => {
            model.pressCard(step.flag);
            showCard(index);
          }}
        />
      ))}
      {banner && <AnimatedBanner currentBanner={banner} />}
      <View style={styles.end} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Cards come in from below the screen, and must not make the list longer until then.
  content: { flexGrow: 1, paddingTop: 16, paddingHorizontal: 16, gap: 8, overflow: 'hidden' },
  end: { height: 16 },
});

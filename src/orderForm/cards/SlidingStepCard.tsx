import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { SeenCards } from './seenCards';
import { StepCard, type StepCardProps } from './StepCard';
import { useSlideIn } from './useSlideIn';

interface SlidingStepCardProps extends StepCardProps {
  index: number;
  seen: SeenCards;
  /** Called with the card's position in the list. */
  placed: (y: number) => void;
}

/** A card of the order form that slides into view. */
export function SlidingStepCard({ index, seen, placed, ...card }: SlidingStepCardProps) {
  const sliding = useSlideIn(index, seen);
  return (
    <Animated.View
      style={[styles.card, sliding]}
      onLayout={({ nativeEvent: { layout } }) => placed(layout.y)}
    >
      <StepCard {...card} />
    </Animated.View>
  );
}

// While it slides up, it covers what is below the cards.
const styles = StyleSheet.create({ card: { zIndex: 1 } });

import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { RowTabCard, type StepCardProps } from './RowTabCard';
import type { SeenCards } from './seenCards';
import { useSlideIn } from './useSlideIn';

interface AnimatedRowTabCardProps extends StepCardProps {
  index: number;
  seen: SeenCards;
  /** Learns where the card stands in the list. */
  placed: (y: number) => void;
}

/** A card of the order form that slides into view. */
export function AnimatedRowTabCard({ index, seen, placed, ...card }: AnimatedRowTabCardProps) {
  const sliding = useSlideIn(index, seen);
  return (
    <Animated.View
      style={[styles.card, sliding]}
      onLayout={({ nativeEvent: { layout } }) => placed(layout.y)}
    >
      <RowTabCard {...card} />
    </Animated.View>
  );
}

// On its way up it passes over what stands below the cards.
const styles = StyleSheet.create({ card: { zIndex: 1 } });

import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { RowTabCard, type StepCardInputs } from './RowTabCard';
import { useSlideIn } from './useSlideIn';

export type CardPositions = Record<number, number>;

interface AnimatedRowTabCardProps extends StepCardInputs {
  /** Learns where the card stands in the list. */
  setCardPositions: (update: (known: CardPositions) => CardPositions) => void;
}

/** A card of the order form that slides into view. */
export function AnimatedRowTabCard({ setCardPositions, ...card }: AnimatedRowTabCardProps) {
  const { data, index, formStep } = card;
  const sliding = useSlideIn(data, index, formStep);
  return (
    <Animated.View
      style={[styles.card, sliding]}
      onLayout={({ nativeEvent: { layout } }) =>
        setCardPositions((known) => ({ ...known, [index]: layout.y }))
      }
    >
      <RowTabCard {...card} />
    </Animated.View>
  );
}

// On its way up it passes over what stands below the cards.
const styles = StyleSheet.create({ card: { zIndex: 1 } });

import { StyleSheet, View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { Star } from './Star';
import { TappedStar } from './TappedStar';

const STARS = [1, 2, 3, 4, 5];

interface StarRatingProps {
  /** Read-only. */
  disabled?: boolean;
  /** The server may send it as text. */
  rating?: number | string | null;
  starSize: number;
  selectedStar?: (star: number) => void;
}

/** A rating as five stars, or the input for one. */
export function StarRating({ disabled = false, rating, starSize, selectedStar }: StarRatingProps) {
  const { colors } = useThemeStyles();
  const value = Number(rating ?? 0);

  const stars = STARS.map((star) => (
    <Star
      key={star}
      filled={star <= Math.floor(value)}
      halfFilled={star === Math.ceil(value)}
      fillLevel={value % 1}
      size={starSize}
      color={colors.yellow}
      emptyColor={colors.ui4}
    />
  ));

  if (disabled) {
    return (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${Number(value.toFixed(1))} of 5`}
        style={styles.row}
      >
        {stars}
      </View>
    );
  }
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel="Rating" style={styles.row}>
      {stars.map((star, index) => (
        <TappedStar
          key={index}
          label={`${index + 1} of 5`}
          selected={index + 1 === value}
          tapped={() => selectedStar?.(index + 1)}
        >
          {star}
        </TappedStar>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});

import { StyleSheet, View } from 'react-native';
import { themeColors, useThemeStyles } from '@/ui/theme';
import { Star } from './Star';
import { TappedStar } from './TappedStar';

const STARS = [1, 2, 3, 4, 5];

interface StarRatingProps {
  /** Read-only. */
  disabled?: boolean;
  rating?: number | null;
  starSize: number;
  selectedStar?: (star: number) => void;
}

/** A rating as five stars, or the input for one. */
export function StarRating({ disabled = false, rating, starSize, selectedStar }: StarRatingProps) {
  const { dark } = useThemeStyles();
  const value = rating ?? 0;

  const stars = STARS.map((star) => (
    <Star
      key={star}
      filled={star <= Math.floor(value)}
      halfFilled={star === Math.ceil(value)}
      fillLevel={value % 1}
      size={starSize}
      color={dark ? themeColors.yellowDark : themeColors.yellowLight}
      emptyColor={dark ? themeColors.darkUI4 : themeColors.lightUI4}
    />
  ));

  if (disabled) {
    return (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${value} of 5`}
        style={styles.row}
      >
        {stars}
      </View>
    );
  }
  return (
    <View style={styles.row}>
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

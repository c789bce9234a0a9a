import Star from 'lucide-react-native/icons/star';
import { View, type ViewStyle } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';
import { StarRating } from './StarRating';

interface RatingComponentProps {
  rate?: number | string | null;
  starSize?: number;
  showTxt?: boolean;
  singleStar?: boolean;
  justifyContent?: ViewStyle['justifyContent'];
  alignItems?: ViewStyle['alignItems'];
}

/** The compact rating of cards: the number, then one star or a row of five. */
export function CompactRating({
  rate,
  starSize = 12,
  showTxt = true,
  singleStar = false,
  justifyContent,
  alignItems,
}: RatingComponentProps) {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  return (
    <View style={{ flexDirection: 'row', justifyContent, alignItems }}>
      {showTxt && (
        <AppText size={12} weight="semibold" style={[txtStyles.uppercase, baseStyles.me4]}>
          {rate ? Number(rate).toFixed(1) : rate}
        </AppText>
      )}
      {singleStar ? (
        <Star size={starSize} strokeWidth={2.5} color={colors.yellow} fill={colors.yellow} />
      ) : (
        <StarRating disabled rating={rate} starSize={starSize} />
      )}
    </View>
  );
}

import { View } from 'react-native';
import { AppText } from '@/ui/text/AppText';
import { useThemeStyles } from '@/ui/theme';

interface DiscountBadgeProps {
  /** Per cent. */
  discount: number;
  isActive?: boolean;
}

/** What a promo code takes off the price. */
export function DiscountBadge({ discount, isActive = false }: DiscountBadgeProps) {
  const { baseStyles } = useThemeStyles();
  const fill = isActive ? baseStyles.badgeGreen : baseStyles.badgeGray;
  return (
    <View style={[baseStyles.badge, baseStyles.badgeh24, fill]}>
      <AppText size={12} weight="semibold" tone="onButton">
        -{discount}%
      </AppText>
    </View>
  );
}

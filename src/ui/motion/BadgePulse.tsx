import { View } from 'react-native';
import { useThemeStyles } from '@/ui/theme';
import { PulseAnimation } from './PulseAnimation';

/** The pulsing dot that marks new items. */
export function BadgePulse() {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <View role="img" aria-label="New" style={baseStyles.me8}>
      <View style={baseStyles.badgeOrderCard} />
      <PulseAnimation
        color={colors.purple}
        numPulses={3}
        diameter={16}
        speed={1500}
        duration={1e17}
        style={baseStyles.pulseAnimationComp}
      />
    </View>
  );
}

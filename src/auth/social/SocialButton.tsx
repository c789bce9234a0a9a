import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { translate } from '@/core/texts';
import { PressableScale } from '@/ui/button/PressableScale';
import { AppText } from '@/ui/text/AppText';
import { themeColors, useThemeStyles } from '@/ui/theme';
import type { Provider } from './providers';

interface SocialButtonProps {
  provider: Provider;
  isLabelled: boolean;
  /** The provider's own page is open. */
  isAsked: boolean;
  disabled: boolean;
  pressed: () => void;
}

/** A provider's logo in a circle. */
export function SocialButton({
  provider: { title, label, Logo },
  isLabelled,
  isAsked,
  disabled,
  pressed,
}: SocialButtonProps) {
  const { baseStyles } = useThemeStyles();
  return (
    <PressableScale
      accessibilityLabel={`Continue with ${title}`}
      aria-busy={isAsked}
      disabled={disabled}
      handlePress={pressed}
      style={styles.button}
    >
      <View style={baseStyles.socButtonComp}>
        {isAsked ? <ActivityIndicator size="small" color={themeColors.primary} /> : <Logo />}
      </View>
      {isLabelled && (
        <AppText size={12} tone="second">
          {translate(label)}
        </AppText>
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 4 },
});

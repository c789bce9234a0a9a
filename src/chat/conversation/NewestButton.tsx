import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { translate } from '@/core/texts';
import { passWheel } from '@/platform/touch/wheel';
import { PressableScale } from '@/ui/button/PressableScale';
import { SvgIcon, svgList } from '@/ui/icons';
import { useThemeStyles } from '@/ui/theme';

const FADE_MS = 150;

/** Leads a reader of old messages back to the newest one. */
export function NewestButton({ pressed }: { pressed: () => void }) {
  const { baseStyles, colors } = useThemeStyles();
  return (
    <Animated.View
      ref={passWheel}
      entering={FadeIn.duration(FADE_MS)}
      exiting={FadeOut.duration(FADE_MS)}
      style={styles.place}
    >
      <PressableScale
        accessibilityLabel={translate('CHAT_BODY.GO_END')}
        handlePress={pressed}
        style={[styles.button, baseStyles.bgUI7, { borderColor: colors.ui6 }]}
      >
        <SvgIcon url={svgList.down} size={30} color={colors.primary} />
      </PressableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 12, bottom: 12 },
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
